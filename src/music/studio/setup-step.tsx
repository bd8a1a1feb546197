/*
 * Draws the first step of the studio, where the player sets the sample, the track facts, the
 * credits and the lyrics of a song. The step keeps no state of its own: it reads the session it is
 * given as `made`, and removing a guest goes through `changeSession`, which stores a new session.
 * Adding a guest and writing lyrics happen on other pages, which the rows here only open.
 */
import { typedOr } from '../../core/blank';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { Avatar } from '../../ui/avatar';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { firstGuests } from '../catalog/guest-lists';
import { CreditBlock, RemoveButton } from './credit-block';
import { effectOf } from './effect';
import { Gain } from './effect-line';
import { SampleBlock } from './samples/sample-block';
import { changeSession, type Session } from './session';
import { openStudioTools } from './tools/short-lists';
import { TrackFacts } from './track-facts';

/** The step for the sample, the facts about the track, and its people. */
export function SetupStep({ made }: { made: Session }) {
  return (
    <>
      <div class="card mt-2.5 py-1">
        <SampleBlock made={made} />
      </div>
      <TrackFacts made={made} />
      <SectionTitle title="Credits" />
      <div class="card py-1">
        <CreditBlock made={made} kind="writers" />
        <CreditBlock made={made} kind="beats" />
        <GuestBlock made={made} />
      </div>
      <div class="card mt-2.5 py-1">
        <LyricRow lyrics={made.lyrics} />
        <SheetRow
          icon="list"
          value="More tools"
          line="Short lists of writers, beats, producers and features"
          chevron
          onClick={openStudioTools}
        />
      </div>
    </>
  );
}

/** The guests who have agreed. */
function GuestBlock({ made }: { made: Session }) {
  const { collabs } = made;
  // A star can agree twice, and a fifth guest can, too.
  const onSong = firstGuests(collabs);
  // Compares the song with and without this guest, and leaves out the guests who found no place.
  // With six agreed and four on the song, the fourth is measured as four against three. For the
  // fifth, the filter removes nothing, so both sides are alike and there is no gain to show.
  // Guests are compared as objects, not by name, so `firstGuests` has to return the same objects
  // that it was given.
  const gainOf = (guest: (typeof collabs)[number]) =>
    effectOf({ ...made, collabs: onSong }, { ...made, collabs: onSong.filter((other) => other !== guest) });
  return (
    <>
      <SheetRow
        icon="user-plus"
        label="Collaborations"
        value="Add Feature"
        tone="action"
        onClick={() => open('openAdvancedCollabMenu')}
      />
      <ul id="studio-collab-list">
        {collabs.map((guest, place) => (
          <li key={place} class="flex items-center gap-3 py-2">
            <Avatar name={[...guest.name][0] ?? ''} size={34} />
            <div class="min-w-0 flex-1">
              <p dir="auto" class="truncate font-[620] leading-[1.25]">
                {guest.name}
              </p>
              <p class="small">
                {onSong.includes(guest) ? 'Featured Artist' : 'Not on the song'}
                <Gain of={gainOf(guest)} />
              </p>
            </div>
            {onSong.includes(guest) && (
              <span class="font-[640] text-[13px]">
                {guest.price > 0 ? formatMoney(-guest.price) : 'FREE'}
              </span>
            )}
            <RemoveButton
              name={guest.name}
              onClick={() => changeSession({ collabs: collabs.filter((other) => other !== guest) })}
            />
          </li>
        ))}
      </ul>
    </>
  );
}

/** Opens the page for lyrics. Shows the first words. */
function LyricRow({ lyrics }: { lyrics: string }) {
  // The limit of 1 keeps just the first line: "Gold rain" from "Gold rain\nCold train". Splitting
  // an empty text gives one empty string.
  const [first] = typedOr(lyrics).split('\n', 1);
  const write = () => open('lyric-pad');
  // An empty first line counts as no lyrics, so the row invites the player to write.
  if (!first)
    return <SheetRow icon="feather" label="Lyrics" value="Write a Few Lines" tone="action" onClick={write} />;
  return (
    <SheetRow
      icon="feather"
      label="Lyrics"
      value={
        <span dir="auto" class="block truncate">
          {first}
        </span>
      }
      chevron
      onClick={write}
    />
  );
}
