/*
 * Builds the About page as data: metadata with structured data, a hero, and a run of text blocks
 * that ends in a sign-up offer. Facts that other pages may also state, such as Mac requirements,
 * reminder days and Slack availability, come from shared constants and are put into the text when
 * the module loads. The block texts use Markdown-style links, lists and bold, so line breaks
 * inside the strings matter.
 */
import { ENTITY_DESCRIPTION } from '../../components/head/productSchemas.ts';
import { ORGANIZATION_SCHEMA, schema, webPageSchema } from '../../components/head/schemas.ts';
import { settings } from '../../config/settings.ts';
import { MAC_NOT_RELEASED, MAC_REQUIREMENTS } from '../../utils/site/macApp.ts';
import { REMINDER_DAYS_PHRASE } from '../../utils/site/reminderPhrases.ts';
import { SLACK_AVAILABLE } from '../../utils/site/slack.ts';
import { type InfoContent, SUPPORT_LINK, signUp } from './page.ts';

const path = '/about';
/**
 * Goes into both the page head and the structured data, so the two agree. The hero has its own,
 * shorter title.
 */
const ABOUT_TITLE = 'About Tivalune: What It Does';
const ABOUT_DESCRIPTION =
  'Tivalune emails you before the birthdays and anniversaries you save, with a message ready.';
/**
 * Typed by hand and shown as is in the hero note. Nothing updates it when the text below changes.
 */
const ABOUT_LAST_UPDATED = 'October 5, 2026';
const ABOUT_SCHEMA = schema({
  ...webPageSchema({ name: ABOUT_TITLE, description: ABOUT_DESCRIPTION, path }),
  '@type': 'AboutPage',
  mainEntity: { '@id': ORGANIZATION_SCHEMA['@id'] },
});

/**
 * Continuation lines in the template strings start at the left margin because indentation would
 * become part of the text, and a blank line separates paragraphs. The Slack bullet carries its own
 * line break inside the conditional: when SLACK_AVAILABLE is false the whole bullet becomes an
 * empty string and "Nothing is sent" directly follows the Mac bullet, with no gap in the list.
 */
export const about: InfoContent = {
  head: { title: ABOUT_TITLE, description: ABOUT_DESCRIPTION, path, schemas: [ABOUT_SCHEMA] },
  hero: {
    emoji: '💌',
    title: 'About Tivalune',
    lead: ENTITY_DESCRIPTION,
    note: `Last updated: ${ABOUT_LAST_UPDATED}`,
  },
  blocks: [
    {
      heading: "Who it's for",
      text: `Tivalune is for anyone who cares about the date and still lets it slip by. It's made for family and friends first, and it works just as well for coworkers' birthdays and work anniversaries.

Guides: [how to keep track of family birthdays](/family-birthday-reminders), [how to never forget an anniversary](/anniversary-reminder) and [what to say when you forgot a birthday](/templates/forgot-birthday).`,
    },
    {
      heading: 'How reminders work',
      text: `- Add people and their dates by hand, paste a list, or import a contacts (.vcf), calendar (.ics) or CSV file.
- Tivalune emails you the day before each date. You can also choose the day itself, or ${REMINDER_DAYS_PHRASE}.
- The email carries a message: the AI draft you saved for that date, or else a template with the person's name. The reminder never writes a new draft.
- AI drafts are written only after you allow them, and you can turn them off in Account. Read about [your choice about AI drafts](/privacy#ai-consent).
- The Mac app can also show Mac notifications on your reminder days.
${SLACK_AVAILABLE ? '- For a team, [add Tivalune to Slack](/slack) and it posts reminders to one channel. The message itself is never posted there.\n' : ''}- **Nothing is sent without your click.** You see the message first, then you send it or copy it.`,
    },
    {
      heading: 'Where it runs',
      text: `In any web browser at ${settings.siteOrigin}, and as an [app for Mac](/download/) (${MAC_REQUIREMENTS}). ${MAC_NOT_RELEASED} Browser and app use the same account. There's no phone app or Windows app.

Read more about [birthday reminders on a Mac](/mac-birthday-reminder).`,
    },
    {
      heading: "What it doesn't do",
      text: `- It doesn't send text messages. Reminders come by email.
- It doesn't sync with your phone's contacts or your Google contacts. An import is a one-time copy.
- It never sends a message to anyone on its own.`,
    },
    {
      heading: 'Privacy',
      text: "We don't sell your personal information and we don't show ads. Read the [privacy policy](/privacy).",
    },
    { heading: 'Support', text: `Email ${SUPPORT_LINK}, or use the [contact form](/contact).` },
    { kind: 'offer', heading: 'Save the first date you never want to miss', actions: [signUp()] },
  ],
};
