/*
 * Edits an occasion as a pair of values, the chosen type and the custom name, which the parent
 * holds. Either input reports the complete pair through `onChange`, and the name field exists only
 * while the custom type is chosen.
 */
import { CUSTOM_OCCASION } from '../../utils/people/contactForm.ts';
import { Field } from '../ui/Field.tsx';
import { OccasionSelect } from './OccasionSelect.tsx';

type Occasion = { eventType: string; customEventType: string };

type Props = Occasion & {
  id: string;
  /** The placeholder of the custom name's field. */
  placeholder: string;
  /**
   * Choosing from the list sends an empty custom name, so a name typed earlier is dropped.
   */
  onChange: (occasion: Occasion) => void;
};

/** Picks an occasion from the list, or takes a custom name. */
export function OccasionFields({ id, placeholder, eventType, customEventType, onChange }: Props) {
  return (
    <div className="grid gap-3">
      <OccasionSelect
        id={id}
        value={eventType}
        offersCustom
        onChange={(chosen) => onChange({ eventType: chosen, customEventType: '' })}
      />
      {eventType === CUSTOM_OCCASION && (
        <Field
          id={`${id}-custom`}
          label="Custom occasion"
          placeholder={placeholder}
          required
          value={customEventType}
          onChange={({ target }) => onChange({ eventType, customEventType: target.value })}
        />
      )}
    </div>
  );
}
