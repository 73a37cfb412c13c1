/*
 * Edits the pilot's identity and home base, and the SimBrief name that all careers share. Changes
 * to the pilot go through one save function, which sends the whole profile and then fetches the
 * pilot again, so the fields show what was stored. The SimBrief row goes past it and writes an
 * ordinary setting.
 */
import { useRef } from 'react';
import { pilotApi } from '#renderer/data/clients.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { NATIONALITY_OPTIONS } from '#renderer/format/nationalities.ts';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Select } from '#renderer/ui/form/Select.tsx';
import { PilotAvatar } from '#renderer/ui/people/Avatar.tsx';
import { AvatarPicker } from '#renderer/ui/people/AvatarPicker.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { MIN_PILOT_NAME_LENGTH } from '#shared/pilot/createPilotInput.ts';
import type { Pilot, ProfileUpdate } from '#shared/pilot/pilot.ts';
import { SettingGroup, TextRow, TextSettingRow } from '../SettingRows.tsx';
import { HomeBasePicker } from './HomeBasePicker.tsx';

/**
 * Returns an action that takes only the changed fields. Suppose the name becomes "Ann" and a
 * nationality is picked before the pilot is fetched again: the second request carries both,
 * because the name is still in edits. Built from the pilot alone, it would send the old name and
 * undo the first change.
 */
function useProfileEdits({ name, avatarId, nationality, homeBaseIcao }: Pilot) {
  const { refetch } = usePilot();
  // The request carries the whole profile, and the click that ends a name edit comes before `pilot` has the name.
  const edits = useRef<Partial<ProfileUpdate>>({});
  return useAction(async (change: Partial<ProfileUpdate>) => {
    const earlier = edits.current;
    // Updated before the request goes out, so a second change made while it is under way already
    // sees this one. A ref does that at once, where state would wait for the next render.
    edits.current = { ...earlier, ...change };
    try {
      // The edits are spread last so that they win over the older values of the pilot. A missing
      // home base is sent as an empty text, not as null.
      await pilotApi.updateProfile({ name, avatarId, nationality, homeBaseIcao: homeBaseIcao ?? '', ...edits.current });
    } catch (refusal) {
      // Takes the refused change back out, or it would go along with the next save and could make
      // that fail too. The error is thrown on so that useAction can show it, and the fetch below
      // is skipped.
      edits.current = earlier;
      throw refusal;
    }
    await refetch();
  });
}

/**
 * Gets the text already trimmed by TextRow, so a name of nothing but spaces counts as empty. A
 * name of exactly the minimum length passes.
 */
function objectionToName(name: string): string | null {
  if (!name) return 'A pilot needs a name.';
  return name.length < MIN_PILOT_NAME_LENGTH ? `A name needs at least ${MIN_PILOT_NAME_LENGTH} letters.` : null;
}

/**
 * The name row passes a null error because a failed save shows in the banner at the top, whichever
 * field caused it. While the pilot has a portrait, no avatar is marked as selected, and picking
 * one also asks for the portrait to be cleared. The empty nationality option is saved as null.
 */
function Profile({ pilot }: { pilot: Pilot }) {
  const { run: save, error } = useProfileEdits(pilot);
  return (
    <>
      {error && <ActionErrorBanner message={error} />}
      <SettingGroup title="Identity" subtitle="This career only">
        <div className="flex items-center gap-5 py-3.5">
          <PilotAvatar pilot={pilot} size="lg" className="size-22" />
          <Field
            label="Photo"
            hint={pilot.portrait && 'Picking one replaces your current photo for good.'}
            className="flex-1"
          >
            <AvatarPicker
              selectedId={pilot.portrait ? null : pilot.avatarId}
              onSelect={(avatarId) => save({ avatarId, clearPortrait: true })}
            />
          </Field>
        </div>
        <TextRow
          label="Name"
          hint="As printed on your licence."
          placeholder="e.g. Alex Morgan"
          mono={false}
          maxLength={50}
          value={pilot.name}
          error={null}
          objectionTo={objectionToName}
          onCommit={(name) => save({ name })}
        />
        <Field row label="Nationality">
          <Select
            value={pilot.nationality ?? ''}
            options={NATIONALITY_OPTIONS}
            onChange={(code) => save({ nationality: code || null })}
            className="w-56"
          />
        </Field>
      </SettingGroup>
      <HomeBasePicker icao={pilot.homeBaseIcao} onPick={(homeBaseIcao) => save({ homeBaseIcao })} />
      <SettingGroup title="SimBrief" subtitle="Shared by all careers">
        <TextSettingRow
          setting="simbrief.pilot_id"
          label="SimBrief ID or username"
          hint="Lets a briefing fetch your latest flight plan."
          placeholder="e.g. 123456"
          maxLength={64}
        />
      </SettingGroup>
    </>
  );
}

/**
 * Mounts the form only when there is a pilot, so Profile and its save hook never have to deal with
 * a missing one.
 */
export function ProfilePanel() {
  const { pilot } = usePilot();
  return pilot ? <Profile pilot={pilot} /> : <CenteredMessage>No pilot loaded.</CenteredMessage>;
}
