/*
 * Edits and releases the joint record that is planned in the shared `draft`. The page follows the
 * draft live, and every change of title, track or cover is written back to it rather than kept
 * here, so the parts always show the same plan. A song, an album and a compilation share the page,
 * but differ in wording, tracklist, photos and sums. The release button leaves for the label's
 * page first and then finishes the record.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../../core/format';
import { open, pickImage } from '../../../../core/page';
import { refuseUnread } from '../../../../core/refusal';
import { state } from '../../../../core/state';
import { chartCover } from '../../../../data/pictures';
import { textOrName } from '../../../../i18n/in-language';
import { drawn } from '../../../../i18n/sentence';
import { chooseCover } from '../../../../shell/making/choose-cover';
import { Avatar } from '../../../../ui/avatar';
import { Cover } from '../../../../ui/cover';
import { EmptyState } from '../../../../ui/empty-state';
import { GrowingField } from '../../../../ui/growing-field';
import { Icon } from '../../../../ui/icon';
import { Pill } from '../../../../ui/pill';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { TextField } from '../../../../ui/text-field';
import { useLive } from '../../../../ui/use-live';
import { WorkPage } from '../../../../ui/work-page';
import { coverPictureOf } from '../../mate-pictures';
import { Line } from '../../screens/pieces';
import { addTrack, type Draft, draft, nameTrack, ownerOf } from '../draft';
import { MOST_TRACKS } from '../offers';
import { finalizeCollabAndRelease } from '../record-together';
import { shortName } from '../titles';
import { CompilationSums } from './compilation-cards';
import css from './mates.module.css';

/**
 * The keys are the kinds a draft can have, so a new kind needs an entry here before its page can
 * be drawn.
 */
const WORDS = {
  song: { title: 'Feature Track', field: 'Song Title', record: 'Release Feature Track' },
  album: { title: 'Joint Album', field: 'Album Title', record: 'Release Joint Album' },
  compilation: { title: 'Label Compilation', field: 'Album Title', record: 'Greenlight Compilation' },
};

/** Lets the player choose the title and cover of the record, and pay for it. */
export function RecordView() {
  const plan = useLive(draft);
  // Without a draft there is nothing to edit, and the lines below take its fields for granted.
  if (!plan)
    return (
      <WorkPage title="Label Records">
        <EmptyState icon="record-vinyl" title="Nothing is planned." />
      </WorkPage>
    );
  // `suggested` stays beside `title`, so the field can tell a title that is still the proposed one
  // from one the player typed. Line breaks in a typed title shrink to one space: "Night", a break
  // and "Drive" become "Night Drive".
  const { kind, names, title, suggested, cover, price } = plan;
  const words = WORDS[kind];
  // The page closes even if the player can't pay.
  const release = () => {
    // Has to come first: if it throws, the page stays open and nothing is released.
    refuseUnread();
    open('openLabelHub');
    finalizeCollabAndRelease();
  };
  // A song has no tracklist, so that part is left out for it. The sums of a compilation take their
  // number of tracks from the titles in the plan, which overrides whatever the spread brings
  // along.
  return (
    <WorkPage
      title={words.title}
      line={drawn`w/ ${names.join(', ')}`}
      cover={cover || chartCover(1)}
      actions={[{ name: words.record, run: release, isMain: true }]}
    >
      <div class="mt-2">
        <TextField
          id="collab-title-input"
          label={words.field}
          placeholder={suggested}
          longest={60}
          isReplaced={title === suggested}
          value={title}
          onChange={(typed) => draft.change({ title: typed.replace(/\s*\n\s*/g, ' ') })}
        />
      </div>
      {kind !== 'song' && <Tracks plan={plan} />}
      <CoverChoice plan={plan} />
      <SectionTitle title="What it takes" />
      <section class="card">
        {kind === 'compilation' ? (
          <CompilationSums sums={{ ...plan, tracks: plan.trackTitles.length }} />
        ) : (
          <div class="grid gap-2">
            <Line name={kind === 'song' ? 'Label broker fee' : 'Production cost'}>
              ${formatCompact(price.cash)}
            </Line>
            <Line name="Buzz boost" tone="up">
              +{formatCompact(plan.buzz)}
            </Line>
          </div>
        )}
      </section>
    </WorkPage>
  );
}

/**
 * Only an album can grow here. On a compilation each track belongs to an artist, found from its
 * position, and a track without an owner among the names is the player's.
 */
function Tracks({ plan: { kind, names, trackTitles } }: { plan: Draft }) {
  const [isOpen, setOpen] = useState(false);
  const grow = () => {
    // A full record ignores the tap, and a closed list stays closed.
    if (trackTitles.length >= MOST_TRACKS) return;
    addTrack();
    // Opens the list, so that the player sees the new track and can name it.
    setOpen(true);
  };
  // Each row is keyed by its position. Titles wouldn't do as keys: they change with every letter
  // typed, which would rebuild the field and lose the focus, and two tracks may have the same
  // title.
  return (
    <>
      <SectionTitle
        title={kind === 'album' ? 'Track Titles (auto-generated, tap to edit)' : 'Track Titles — tap to edit'}
      />
      <section class="card py-1.5">
        <div class="flex flex-wrap items-center gap-2 py-2">
          <p class="small min-w-0 flex-1 basis-full">
            {kind === 'album'
              ? `${trackTitles.length} tracks — tap to rename`
              : `${trackTitles.length} tracks · artist shown on right`}
          </p>
          <Pill onClick={() => setOpen(!isOpen)}>{isOpen ? 'Hide' : 'Edit Tracklist'}</Pill>
          {kind === 'album' && <Pill onClick={grow}>+ Add Track</Pill>}
        </div>
        {isOpen &&
          trackTitles.map((title, track) => (
            <div key={track} class={css.track}>
              <span class="w-5 shrink-0 text-right text-ink-3 text-small">{track + 1}</span>
              <GrowingField
                class="min-w-0 flex-1 font-[620]"
                label={`Title of track ${track + 1}`}
                placeholder={`Track ${track + 1}`}
                longest={50}
                value={title}
                onChange={(typed) => nameTrack(track, typed)}
              />
              {kind === 'compilation' && (
                <span class="small shrink-0">{shortName(ownerOf(track, names) ?? 'You')}</span>
              )}
            </div>
          ))}
      </section>
    </>
  );
}

/**
 * Covers are numbered from 1, so indexes 0 to 11 become covers 1 to 12.
 */
const GAME_COVERS = Array.from({ length: 12 }, (_, index) => chartCover(index + 1));
/**
 * Limits the extra label mates among the photos; the partner on the record comes on top of them.
 */
const MOST_OTHERS = 3;

/** The cover: a picture of the player's, the artists, or a stock picture. */
function CoverChoice({ plan: { kind, mates, cover, title } }: { plan: Draft }) {
  // All ways to pick a cover end here, so the preview and the pressed state of the buttons follow
  // from the draft alone.
  const use = (picture: string) => draft.change({ cover: picture });
  const upload = async () => {
    // Picking an image takes a while, and the draft may be a different one by then, so the wait
    // goes through the draft.
    const picture = await draft.forThisOne(pickImage());
    // When no picture comes back, the cover stays as it was.
    if (picture) use(picture);
  };
  // Photos are offered only where the record has a single partner. `mates[0]` is that partner's
  // place, and the assertion relies on a song or an album having one.
  return (
    <>
      <SectionTitle title="Cover Art" />
      <section class="flex items-center gap-4">
        <span class={css.preview}>
          <Cover
            src={cover}
            instead={chartCover(1)}
            size={96}
            {...(kind === 'song' ? { round: true } : { radius: 18 })}
            alt="The cover"
          />
          <Icon name="camera" />
        </span>
        <div class="min-w-0 flex-1">
          <p class="font-[660]">Choose cover art</p>
          <p class="small mt-1">Upload from your device or pick from game assets below.</p>
        </div>
      </section>
      <div class="mt-3 grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <PlainButton onClick={upload}>Upload from Device</PlainButton>
        <PlainButton onClick={() => chooseCover(draft, title, use)}>Design a cover</PlainButton>
      </div>
      {kind !== 'compilation' && (
        <>
          <h3 class="label mt-4 mb-2">Artist Photos</h3>
          <div class="side-scroll">
            {peopleFor(mates[0]!).map(({ name, caption, picture }, place) => (
              <button
                key={place}
                type="button"
                aria-pressed={picture === cover}
                class={`w-16 shrink-0 ${css.pick}`}
                onClick={() => use(picture)}
              >
                <Avatar name={name} picture={picture} size={64} />
                <span dir="auto" class="small mt-1 block truncate text-center">
                  {textOrName(caption)}
                </span>
              </button>
            ))}
          </div>
        </>
      )}
      <h3 class="label mt-4 mb-2">Game Assets</h3>
      <div class={css.covers}>
        {GAME_COVERS.map((path, place) => (
          <button
            key={path}
            type="button"
            aria-label={`Cover ${place + 1}`}
            aria-pressed={path === cover}
            class={css.pick}
            onClick={() => use(path)}
          >
            <Cover src={path} size="100%" radius={12} />
          </button>
        ))}
      </div>
    </>
  );
}

/** The player, the other artist of the record, and some label mates. */
function peopleFor(place: number): { name: string; caption: string; picture: string }[] {
  const { label, avatar, name } = state;
  // May be undefined if the place is no longer taken; the list then goes on without a partner.
  const mate = label.mates[place];
  // The partner is filtered out before the cut, so they don't use up one of the three places and
  // aren't shown twice. Mates are told apart by name.
  const others = label.mates.filter((other) => other.name !== mate?.name).slice(0, MOST_OTHERS);
  // The player is listed only with a picture of their own. That makes five people at most: the
  // player, the partner and three others.
  return [
    ...(avatar ? [{ name, caption: shortName(name) || 'You', picture: avatar }] : []),
    ...[...(mate ? [mate] : []), ...others].map((each) => ({
      name: each.name,
      caption: shortName(each.name) || 'Mate',
      picture: coverPictureOf(each),
    })),
  ];
}
