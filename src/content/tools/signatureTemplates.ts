/*
 * Builds the ready-made e-mail signature designs, each as inline styles for the person's own lines
 * plus a product footer in HTML and in plain text. The footers are put together once, when the
 * module loads, from a shared address, link helper and logo cell. Those constants must stay above
 * the list, which reads them at once and would otherwise throw.
 */
import { settings } from '../../config/settings.ts';

export type SignatureTemplate = {
  id: string;
  name: string;
  description: string;
  /** Inline styles, because e-mail apps drop style sheets. */
  styles: Record<'wrapper' | 'name' | 'title' | 'company', string>;
  /** The optional lines about Tivalune. */
  productHtml: string;
  /**
   * The same footer for plain text, one entry per line. It can't hold a link, so the address is
   * written out.
   */
  productText: string[];
};

/**
 * The query is added by plain concatenation, so the origin must not carry one already.
 */
const productUrl = `${settings.siteOrigin}?ref=signature`;
/**
 * `style` goes in after the last semicolon, so an extra such as ' font-weight: 500;' brings its
 * own leading space. It must not contain a double quote, which would end the attribute early.
 */
const link = (style = '') =>
  `<a href="${productUrl}" style="color: #1e4d3f; text-decoration: none;${style}">Tivalune</a>`;

/** The moon as one table cell, which every e-mail app shows; its left border is the dark part. */
const logo =
  '<table role="presentation" cellpadding="0" cellspacing="0" style="border-collapse: separate;"><tr><td width="19" height="24" bgcolor="#ffc84f" style="box-sizing: content-box; border-left: 5px solid #1e4d3f; border-radius: 12px;"></td></tr></table>';

/**
 * Shared by the minimal and branded designs. `company` is left out because its bottom margin
 * differs, 8px against 12px, so a template that spreads these styles has to add its own.
 */
const plainStyles = {
  wrapper:
    "font-family: -apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, sans-serif; font-size: 14px; line-height: 1.4; color: #333;",
  name: 'font-weight: 600; margin-bottom: 2px;',
  title: 'color: #666; margin-bottom: 1px;',
};

export const SIGNATURE_TEMPLATES: SignatureTemplate[] = [
  {
    id: 'minimal',
    name: 'Minimal',
    description: 'Clean and professional',
    styles: { ...plainStyles, company: 'color: #666; margin-bottom: 8px;' },
    productHtml: `
  <div style="padding-top: 8px; border-top: 1px solid #e5e5e5;">
    <div style="font-size: 12px; color: #6b7280;">Never forget important dates • ${link(' font-weight: 500;')}</div>
  </div>`,
    productText: ['---', `Never forget important dates • Tivalune (${productUrl})`],
  },
  {
    id: 'branded',
    name: 'Branded',
    description: 'Includes Tivalune logo and colors',
    styles: { ...plainStyles, company: 'color: #666; margin-bottom: 12px;' },
    productHtml: `
  <div style="border-top: 2px solid #ffc84f; padding-top: 12px; margin-top: 12px;">
    <table role="presentation" cellpadding="0" cellspacing="0">
      <tr>
        <td>${logo}</td>
        <td style="padding-left: 10px;">
          <div style="font: 17px/1.2 Georgia, serif;">${link()}</div>
          <div style="font-size: 12px; color: #4b6158; margin-top: 2px;">Never forget important dates</div>
        </td>
      </tr>
    </table>
  </div>`,
    productText: ['━'.repeat(28), 'Tivalune - Never forget important dates', productUrl],
  },
  {
    id: 'professional',
    name: 'Professional',
    description: 'Corporate-friendly with subtle branding',
    styles: {
      wrapper:
        "font-family: 'Segoe UI', Tahoma, Geneva, Verdana, sans-serif; font-size: 14px; line-height: 1.3; color: #2c3e50;",
      name: 'font-weight: 700; font-size: 16px; margin-bottom: 4px; color: #2c3e50;',
      title: 'color: #34495e; margin-bottom: 2px; font-style: italic;',
      company: 'color: #6b7280; font-size: 13px; margin-bottom: 12px;',
    },
    productHtml: `
  <div style="border-top: 1px solid #bdc3c7; padding-top: 10px; margin-top: 12px;">
    <div style="font-size: 11px; color: #6b7280;">Powered by ${link(' font-weight: 500;')} • Never miss important dates</div>
  </div>`,
    productText: ['─'.repeat(36), 'Powered by Tivalune • Never miss important dates', productUrl],
  },
];
