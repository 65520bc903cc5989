import type { ComponentProps, ReactNode } from 'react';
import { PageHero } from '../../components/public/PageFrame.tsx';
import { FIRST_DATE_CARD_CLASS } from '../../components/signup/PageFirstDateForm.tsx';
import { PublicFirstDateForm } from '../../components/signup/PublicFirstDateForm.tsx';

type Props = ComponentProps<typeof PageHero> & {
  form: { surface: string; source: string };
  /** Replaces the form for signed-in users. */
  dashboard?: ReactNode;
  /** Shown in the moon. */
  symbol: ReactNode;
};

/** The top of a page about reminders: what Tivalune does, and the form for a first date. */
export function ReminderHero({ form, dashboard, symbol, children, ...hero }: Props) {
  return (
    <PageHero
      {...hero}
      sky="dusk"
      aside={
        <span aria-hidden className="moon moon-1 size-[22rem] max-lg:hidden">
          {symbol}
        </span>
      }
    >
      <div className="mt-8 max-w-2xl">
        {dashboard || (
          <PublicFirstDateForm
            surface={form.surface}
            tags={{ utm_source: form.source }}
            className={FIRST_DATE_CARD_CLASS}
          />
        )}
      </div>
      {children}
    </PageHero>
  );
}
