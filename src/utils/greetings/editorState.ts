/** The router state that other screens pass to the message editor at /greetings. */
export type EditorState = {
  recipient?: string;
  /** An occasion's key, stored name or label; any other text becomes a custom occasion. */
  occasion?: string;
  style?: string;
  language?: string;
  additionalContext?: string;
  /** The ID of the in-app template to start from. */
  templateId?: string;
  /** A text to start from, such as an example on a public template page. */
  message?: string;
  /** The occurrence of a date that the new message is saved for. */
  reminder?: { eventId: string; dateKey: string; title: string };
  /** The person that the message is for. */
  contactId?: string;
};
