/*
 * Shows one roster member in a dialog: name, role and nationality in the header, then figures,
 * languages and certifications. All of it comes from the `member` passed in; nothing is loaded or
 * kept here. Optional details that are absent are left out instead of shown blank: the modal
 * checks the two lists, and `CrewMemberStats` checks its own cells.
 */
import { Award, Briefcase, Cake, Globe, MapPin, Timer } from 'lucide-react';
import type { ReactNode } from 'react';
import { countryName, flagEmoji } from '#renderer/format/countries.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { CrewAvatar } from '#renderer/ui/people/Avatar.tsx';
import type { RosterCrewMember } from '#shared/people/roster.ts';

/**
 * `open` is fixed, so the parent shows and hides the dialog by mounting and unmounting it, and
 * `onClose` has to bring that about. The dialog itself and the footer button share that callback.
 */
export function CrewMemberModal({ member, onClose }: { member: RosterCrewMember; onClose: () => void }) {
  // Without a nationality the `&&` stops early, and neither formatter is called. Languages and
  // certifications serve as their own React keys, so a value may occur only once in its list.
  const { nationality, languages, certifications } = member;
  return (
    <Modal open onClose={onClose}>
      <DialogHeader
        leading={<CrewAvatar member={member} size="lg" shape="round" />}
        eyebrow={member.role}
        title={member.name}
        description={nationality && `${flagEmoji(nationality)} ${countryName(nationality)}`}
      />
      <DialogBody>
        <CrewMemberStats member={member} />
        {languages.length > 0 && (
          <CrewMemberSection label="Languages" icon={<Globe />}>
            <div className="flex flex-wrap gap-1.5">
              {languages.map((language) => (
                <Chip key={language} plain>
                  {language}
                </Chip>
              ))}
            </div>
          </CrewMemberSection>
        )}
        {certifications.length > 0 && (
          <CrewMemberSection label="Certifications" icon={<Award />}>
            <ul className="flex flex-col gap-1 text-note">
              {certifications.map((certification) => (
                <li key={certification} className="before:mr-2 before:text-faint before:content-['·']">
                  {certification}
                </li>
              ))}
            </ul>
          </CrewMemberSection>
        )}
      </DialogBody>
      <DialogFooter>
        <Button onClick={onClose}>Close</Button>
      </DialogFooter>
    </Modal>
  );
}

/**
 * Hours are compared with null, not tested for truth, so a beginner's 0 hours still gets a cell
 * while null drops it. The base is tested for truth, so an empty code is dropped as well.
 */
function CrewMemberStats({ member }: { member: RosterCrewMember }) {
  // The base has to stay the last cell for `odd:col-span-2` to work. With both hours shown it is
  // fifth, an odd place, and spans two columns; with one of them it is fourth and takes a single
  // column; with neither it is third and spans again.
  return (
    <StatGrid>
      <StatCell label="Age" icon={<Cake />}>
        {member.age} yrs
      </StatCell>
      <StatCell label="Years of service" icon={<Briefcase />}>
        {member.yearsOfService} yrs
      </StatCell>
      {member.totalHoursH !== null && (
        <StatCell label="Total flight hours" icon={<Timer />}>
          {formatNumber(member.totalHoursH)} h
        </StatCell>
      )}
      {member.hoursOnTypeH !== null && (
        <StatCell label="Hours on type" icon={<Timer />}>
          {formatNumber(member.hoursOnTypeH)} h
        </StatCell>
      )}
      {member.baseIcao && (
        <StatCell label="Base" icon={<MapPin />} className="odd:col-span-2">
          <span className="figure">{member.baseIcao}</span>
        </StatCell>
      )}
    </StatGrid>
  );
}

/**
 * Draws its heading whatever the children are, so callers check for an empty list first.
 */
function CrewMemberSection({ label, icon, children }: { label: string; icon: ReactNode; children: ReactNode }) {
  return (
    <section>
      <Eyebrow as="h3" icon={icon} className="mb-2">
        {label}
      </Eyebrow>
      {children}
    </section>
  );
}
