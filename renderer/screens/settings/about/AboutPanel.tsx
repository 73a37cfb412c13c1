/*
 * Shows what the app is, its legal texts and the sources of its data. The masthead combines the
 * running version with facts fixed at build time. The three document cards share one piece of
 * state in AboutPanel, which decides which dialog is open. The list of sources comes from the
 * credits and grows by one entry when the build has a map tile key.
 */
import { ChevronRight, Code, ScrollText, ShieldCheck } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { updatesApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { ExternalLinkText } from '#renderer/ui/ExternalLinkText.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { LegalDocumentModal } from '#renderer/ui/legal/LegalDocumentModal.tsx';
import { LEGAL_DOCUMENTS, type LegalDocumentId } from '#renderer/ui/legal/legalDocuments.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { ActionRow, SettingGroup } from '../SettingRows.tsx';
import { DATA_SOURCES, MAP_TILES } from './credits.ts';
import { LicensesDialog } from './LicensesDialog.tsx';

function SiteLink({ url }: { url: string }) {
  return <ExternalLinkText href={url}>{url.replace(/^https?:\/\/(www\.)?([^/]+).*$/, '$2')}</ExternalLinkText>;
}

function Masthead() {
  // Undefined until the call has answered, and the version chip is left out for that time. The
  // masthead shows no loading state or error for it.
  const version = useAsync(updatesApi.get).data?.currentVersion;
  // Either may be empty in a build. The publisher clause then drops out of the sentence, and the
  // link is not drawn.
  const { publisher, websiteUrl } = BUILD_SETTINGS;
  return (
    <Card className="flex items-center gap-5">
      <img src={appIcon} alt="" className="size-18 shrink-0" />
      <div className="min-w-0 text-note text-muted">
        <div className="flex items-center gap-3">
          <h2 className="text-2xl font-bold tracking-tight">Velantra</h2>
          {version && <Chip tone="accent">Version {version}</Chip>}
        </div>
        <p className="mt-1">
          A career companion for home flight-simulator pilots{publisher && `, published by ${publisher}`}. Not for
          real-world navigation.
        </p>
        {websiteUrl && <SiteLink url={websiteUrl} />}
      </div>
    </Card>
  );
}

function DocumentCard({
  icon,
  title,
  note,
  onOpen,
}: {
  icon: ReactNode;
  title: string;
  note: string;
  onOpen: () => void;
}) {
  return (
    <button
      type="button"
      onClick={onOpen}
      className="flex items-center gap-3 rounded-xl border p-3 text-left transition-colors hover:border-border-strong hover:bg-raised/50"
    >
      <IconTile icon={icon} />
      <span className="min-w-0 flex-1">
        <span className="block font-semibold text-strong">{title}</span>
        <span className="block text-xs text-subtle">{note}</span>
      </span>
      <ChevronRight size={16} className="shrink-0 text-faint" />
    </button>
  );
}

/**
 * LicensesDialog is mounted only while it is being read, so opening this panel does not yet load
 * the notices. LegalDocumentModal is rendered in every other case, also with a null document, and
 * has to take null as closed.
 */
export function AboutPanel() {
  // One value for both kinds of dialog, so two can never be open together. Null means none,
  // 'notices' opens the licence list, and any other id names a legal document.
  const [reading, setReading] = useState<LegalDocumentId | 'notices' | null>(null);
  const close = () => setReading(null);
  // Builds a new array instead of adding to the shared constant. With a tile key the panel lists
  // six sources, without one five.
  const sources = BUILD_SETTINGS.esriKey ? [...DATA_SOURCES, MAP_TILES] : DATA_SOURCES;
  return (
    <>
      <Masthead />
      <Card title="Legal">
        <div className="grid gap-3 @2xl:grid-cols-2 @2xl:*:last:col-span-2">
          <DocumentCard
            icon={<ScrollText />}
            title={LEGAL_DOCUMENTS.eula.title}
            note="What you agreed to."
            onOpen={() => setReading('eula')}
          />
          <DocumentCard
            icon={<ShieldCheck />}
            title={LEGAL_DOCUMENTS.privacy.title}
            note="What leaves your computer, and why."
            onOpen={() => setReading('privacy')}
          />
          <DocumentCard
            icon={<Code />}
            title="Open-source notices"
            note="The software and typefaces inside Velantra. Flags are by Twemoji, under CC BY 4.0."
            onOpen={() => setReading('notices')}
          />
        </div>
      </Card>
      <SettingGroup title="Data sources">
        {sources.map(({ name, use, url }) => (
          <ActionRow key={name} label={name} hint={use}>
            <SiteLink url={url} />
          </ActionRow>
        ))}
      </SettingGroup>
      {reading === 'notices' ? (
        <LicensesDialog onClose={close} />
      ) : (
        <LegalDocumentModal document={reading} onClose={close} />
      )}
    </>
  );
}
