/*
 * Lets the user choose two signs and hands both on at the press of a button. The choices stay
 * local until then, so nothing outside changes while the user is still picking.
 */
import { useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { ChipField } from '../../../components/ui/ChipField.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { type SignName, ZODIAC_SIGNS } from '../../../content/tools/zodiacSigns.ts';

/**
 * Built once and shared by both pickers. The emoji is hidden from screen readers, which then read
 * just the sign's name.
 */
const options = ZODIAC_SIGNS.map(({ sign, emoji }) => ({
  value: sign,
  label: (
    <>
      <span aria-hidden>{emoji}</span>
      {sign}
    </>
  ),
}));
const signChips = {
  options,
  wrap: true,
  className: 'grid grid-cols-3 *:flex-col *:gap-0 *:rounded-control *:px-0 *:py-1 *:text-sm',
};

/**
 * Both pickers offer every sign, so the same sign can be chosen twice. The choices are lost when
 * this component unmounts.
 */
export function SignPickers({ onCheck }: { onCheck: (yours: SignName, theirs: SignName) => void }) {
  const [yours, setYours] = useState<SignName>();
  const [theirs, setTheirs] = useState<SignName>();
  // The page finds this id to return focus here. The check inside the click handler also narrows
  // both values from possibly undefined to a sign, as onCheck requires.
  return (
    <div id="sign-pickers" className="grid gap-x-6 gap-y-4 xl:grid-cols-2">
      <ChipField {...signChips} label="YOUR SIGN" value={yours} onChange={setYours} />
      <ChipField {...signChips} label="THEIR SIGN" value={theirs} onChange={setTheirs} />
      <Button
        disabled={!yours || !theirs}
        onClick={() => yours && theirs && onCheck(yours, theirs)}
        className={`${PRIMARY_BUTTON_CLASS} col-span-full min-h-13`}
      >
        {yours && theirs
          ? `Check ${yours} & ${theirs} compatibility`
          : 'Select both signs to check compatibility'}
      </Button>
    </div>
  );
}
