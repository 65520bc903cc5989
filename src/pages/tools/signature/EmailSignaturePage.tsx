/*
 * Shows the signature form beside a live preview that can be copied. The page owns the settings
 * and the format, and each change to either rebuilds the signature as one string. The preview
 * displays that string and its button copies the same one, so what is seen and what is copied come
 * from a single source. The settings survive between visits through their hook, whereas the format
 * is ordinary state.
 */
import { Check, Copy } from 'lucide-react';
import { useEffect, useState } from 'react';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { PageFrame } from '../../../components/public/PageFrame.tsx';
import { GuideText } from '../../../components/public/text/GuideText.tsx';
import { MoreTools } from '../../../components/tools/MoreTools.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  brandingNote,
  head,
  hero,
  INSTALLATION_STEPS,
  offer,
  SIGNATURE_TOOL_LINKS,
} from '../../../content/tools/email-signature.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { trackPageVisit } from '../../../utils/site/browsingProfile.ts';
import { SignatureForm } from './SignatureForm.tsx';
import { buildSignature, copySignature, type SignatureFormat } from './signature.ts';
import { useSignatureSettings } from './signatureSettings.ts';

export default function EmailSignaturePage() {
  const [settings, setSettings] = useSignatureSettings();
  // Not part of the stored settings, so each visit starts with HTML.
  const [format, setFormat] = useState<SignatureFormat>('html');

  // The empty dependency list ties this to mounting, so typing in the form doesn't record further
  // visits.
  useEffect(() => {
    trackPageVisit(head.path, head.title, { category: 'tool', type: 'signature-generator' });
  }, []);

  // The branding note follows the same setting that adds the branding to the signature, so both
  // appear and disappear together.
  return (
    <PageFrame head={head} hero={hero} related={false}>
      <div className="grid gap-x-16 gap-y-12 *:min-w-0 lg:grid-cols-2">
        <div>
          <SignatureForm
            settings={settings}
            onChange={setSettings}
            format={format}
            onFormat={setFormat}
          />
        </div>
        <div className="space-y-10">
          <Preview signature={buildSignature(settings, format)} format={format} />
          <Instructions />
          {settings.showTivalune && (
            <section className="rounded-card bg-mist p-6">
              <h2 className="mb-2 font-letter text-xl">Spread the Word & Earn!</h2>
              <GuideText text={brandingNote} className="text-sm" />
            </section>
          )}
        </div>
      </div>
      <MoreTools {...SIGNATURE_TOOL_LINKS} />
      <OfferBox offer={offer} isMain />
    </PageFrame>
  );
}

/**
 * Shared by the HTML and plain text previews, so switching the format keeps the same paper look.
 */
const previewClass = 'paper mt-4 min-h-36 rounded-card p-5 shadow-letter wrap-anywhere';

/**
 * Takes the finished string and never builds its own. The two formats need different elements:
 * HTML is inserted as markup, while plain text is an ordinary React child that keeps its line
 * breaks through the pre element.
 */
function Preview({ signature, format }: { signature: string; format: SignatureFormat }) {
  // Receives the result of the copy attempt, so a copy that returns false leaves the button with
  // its usual label and icon.
  const [copied, flashCopied] = useFlash<boolean>(2000);
  const Icon = copied ? Check : Copy;
  return (
    <section aria-labelledby="signature-preview" className="sky-dew rounded-card p-5 sm:p-6">
      <div className="flex flex-wrap items-center justify-between gap-3">
        <h2 id="signature-preview" className="font-letter text-xl">
          Preview
        </h2>
        <button
          type="button"
          onClick={async () => flashCopied(await copySignature(signature, format))}
          className={PRIMARY_BUTTON_CLASS}
        >
          <Icon className="size-5" strokeWidth={1.75} aria-hidden />
          <span aria-live="polite">{copied ? 'Copied!' : 'Copy signature'}</span>
        </button>
      </div>
      {format === 'html' ? (
        // biome-ignore lint/security/noDangerouslySetInnerHtml: buildSignature escapes what was typed
        <div className={previewClass} dangerouslySetInnerHTML={{ __html: signature }} />
      ) : (
        <pre className={`${previewClass} font-sans text-sm whitespace-pre-wrap`}>{signature}</pre>
      )}
    </section>
  );
}

/**
 * Lists the steps for each mail app in the order of the content object. The step text is also the
 * React key, so the steps of one app must differ from each other.
 */
function Instructions() {
  return (
    <section>
      <h2 className="font-letter text-xl">Installation Instructions</h2>
      {Object.entries(INSTALLATION_STEPS).map(([app, steps]) => (
        <div key={app} className="mt-4">
          <h3 className="font-semibold">{app}:</h3>
          <ol className="mt-1 list-decimal space-y-0.5 pl-5 text-sm">
            {steps.map((step) => (
              <li key={step}>{step}</li>
            ))}
          </ol>
        </div>
      ))}
    </section>
  );
}
