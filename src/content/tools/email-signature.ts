/*
 * Holds the text of the email signature page, from head tags and hero to installation steps, the
 * note on the branding line and the closing offer. Unlike the other tools here, it exports these
 * parts separately instead of one tool object, so the page puts them together itself.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import { schema } from '../../components/head/schemas.ts';
import type { Offer } from '../../components/public/OfferBox.tsx';
import type { ToolLinks } from '../../components/tools/MoreTools.tsx';

const path = '/email-signature';
const title = 'Email Signature Generator';
/**
 * Has no full stop, because the head description adds one before its next sentence and the schema
 * uses the phrase alone.
 */
const summary = 'Create professional email signatures with Tivalune branding';

/**
 * The result of `webAppSchema` goes through `schema` here before it enters the list.
 */
export const head = {
  title,
  description: `${summary}. Generate HTML and plain text signatures for Gmail, Outlook, Apple Mail, and more.`,
  path,
  schemas: [
    schema(
      webAppSchema({
        name: title,
        path,
        description: summary,
        applicationCategory: 'BusinessApplication',
        operatingSystem: 'Web Browser',
        featureList: [
          'HTML and plain text signature formats',
          'Multiple professional templates',
          'Customizable personal information',
          'Installation guides for all major email clients',
          'Optional "Powered by Tivalune" line',
        ],
      }),
    ),
  ],
};

/**
 * The promise that details stay in the browser holds only while the generator sends them nowhere.
 */
export const hero = {
  title,
  lead: 'Type your details, pick a style and copy the signature into your email app. What you type stays in this browser.',
};

/**
 * Keys double as the names of the mail apps, and the steps are in the order to follow them.
 */
export const INSTALLATION_STEPS = {
  Gmail: [
    'Open Gmail settings (gear icon → "Settings")',
    'Scroll to "Signature" section',
    'Paste your copied signature',
    'Click "Save Changes"',
  ],
  Outlook: [
    'Go to File → Options → Mail',
    'Click "Signatures..."',
    'Create new signature and paste content',
    'Set as default for new emails',
  ],
  'Apple Mail': [
    'Mail → Preferences → Signatures',
    'Select account and click "+"',
    'Paste your signature content',
    'Drag to reorder if needed',
  ],
};

/**
 * The lines start at the margin because a template literal keeps indentation. The blank lines
 * separate paragraph, label and list in the markup.
 */
export const brandingNote = `The last line of your signature links to Tivalune, so the people you write to can find it too.

**Benefits:**

- Friends and coworkers find a free way to remember dates
- You earn their thanks when it saves them from a missed birthday
- The line is short and stays below your own details
- You can turn it off and copy the signature again at any time`;

/**
 * Its source ends in "footer" to name the spot on the page as well as the page.
 */
export const offer: Offer = {
  kind: 'offer',
  eyebrow: 'Ready to remember every date?',
  heading: 'Turn your signature into a reminder habit.',
  text: 'Create a free account and get an email before the birthdays and anniversaries of the people you write to.',
  signup: { label: 'Sign up free', source: 'email_signature_footer' },
  links: [['/contact', 'Contact support']],
};

export const SIGNATURE_TOOL_LINKS: ToolLinks = {
  heading: 'More Tivalune tools',
  links: [
    ['/free-tools', 'Free tools'],
    ['/greeting-generator', 'Greeting generator'],
    ['/blog/thank-you-messages-for-every-occasion', 'Thank-you notes'],
    ['/birthday-reminder-app', 'Birthday reminder app'],
  ],
};
