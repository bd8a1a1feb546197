/*
 * Draws the page on which a clip is put together, around one shared draft. ComposerPage follows
 * the draft and hands its value down as `clip`. The parts don't alter that object: they pass the
 * changed fields to the draft, and the new value comes back down from the top. The dock checks the
 * same value, so what it says about posting fits the choices above it. The page with all songs
 * writes to this draft as well.
 */
import { useRef } from 'preact/hooks';
import { pickImage } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { inSense } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { goBack } from '../../../shell/router/path';
import { Chip } from '../../../ui/chip';
import { Choices } from '../../../ui/choices';
import { Cover } from '../../../ui/cover';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SelectField } from '../../../ui/select-field';
import { useLive } from '../../../ui/use-live';
import { AppPage } from '../pieces/app-page';
import { Footage } from '../pieces/footage';
import { way } from '../way';
import css from './composer.module.css';
import { CONCEPTS, type Concept, LENGTHS, STYLES, type Style } from './directions.data';
import { type ClipDraft, draft, type PostStyle, selectTikTokSong, songOf, withSign } from './draft';
import { checkClip } from './publish';
import { latestAudioSongs } from './sounds';
import { post } from './visit';

interface PartProps {
  clip: ClipDraft;
}

/** The page on which the player makes a clip and posts it. */
export function ComposerPage() {
  const clip = useLive(draft);
  // Posting sets the draft to null while this page may still be showing, so it has to cope without
  // a clip: the hook is told here, and the line below then draws nothing.
  useLeaveIfGone(clip);
  return clip && <Composer clip={clip} />;
}

/**
 * The keys of CONCEPTS and STYLES are themselves the choices, so an entry added there turns up
 * here. A label may be translated, but what goes into the draft is the key. The draft holds its
 * length as a plain number, hence the cast to one of LENGTHS.
 */
const Composer = ({ clip }: PartProps) => (
  <AppPage>
    <ScreenHeader title="NEW POST" />
    <Lead clip={clip} />
    <Sound clip={clip} />
    <PostStyles clip={clip} />
    <div id="cvt-clip-tools" class="card mt-3 grid gap-4 *:mt-0">
      <Choices
        label="Creative direction"
        choices={Object.keys(CONCEPTS) as Concept[]}
        chosen={clip.concept}
        onChoose={(concept) => draft.change({ concept })}
        show={(concept) => inSense(concept, 'of a clip')}
      />
      <Choices
        label="Length"
        choices={LENGTHS}
        chosen={clip.duration as (typeof LENGTHS)[number]}
        onChoose={(duration) => draft.change({ duration })}
        show={(seconds) => `${seconds}s`}
      />
      <Choices
        label="Visual style"
        choices={Object.keys(STYLES) as Style[]}
        chosen={clip.visualStyle}
        onChoose={(visualStyle) => draft.change({ visualStyle })}
      />
    </div>
    <Dock clip={clip} />
  </AppPage>
);

/** The caption, and a preview of the clip. With the cover of a song, it follows the choices below. */
function Lead({ clip }: PartProps) {
  const field = useRef<HTMLTextAreaElement>(null);
  // Puts a # or @ where the cursor is; selected text is replaced. With "new song" and the cursor
  // at 8, withSign adds a space first and returns "new song #" and the place 10.
  const sign = (token: '#' | '@') => {
    const { value, selectionStart, selectionEnd } = field.current!;
    const [caption, place] = withSign(value, token, selectionStart, selectionEnd);
    draft.change({ caption });
    // The text is put into the field by hand, without waiting for the redraw. The cursor is set
    // two lines further down, and in the old text of 8 characters a place of 10 would be cut back
    // to 8.
    field.current!.value = caption;
    // The tap on the chip may have taken the focus away, and the player should be able to type the
    // tag straight on.
    field.current!.focus();
    field.current!.setSelectionRange(place, place);
  };
  // The player can take any time to pick a picture. Just the cover is passed on afterwards, not a
  // copy of the `clip` from this drawing, which could be out of date by then.
  const choose = async () => {
    const picture = await draft.forThisOne(pickImage());
    // If no picture comes back, the earlier cover stays.
    if (picture) draft.change({ cover: picture });
  };
  return (
    <>
      <div class="flex gap-3 pt-1">
        <textarea
          ref={field}
          id="tiktok-caption"
          dir="auto"
          aria-label="Caption"
          placeholder="Write a caption for your post…"
          maxLength={180}
          class={css.caption}
          value={clip.caption}
          onInput={({ currentTarget }) => draft.change({ caption: currentTarget.value })}
        />
        <button
          type="button"
          aria-label="Choose post cover"
          data-live="true"
          class={css.tile}
          onClick={choose}
        >
          {clip.cover ? (
            <Footage
              cover={clip.cover}
              concept={clip.concept}
              visualStyle={clip.visualStyle}
              song={songOf(clip)}
            />
          ) : (
            <span class={css.noCover}>
              <Icon name="image" />
              Add cover
            </span>
          )}
          <span class={css.edit}>EDIT COVER</span>
        </button>
      </div>
      <div class="mt-3 flex flex-wrap gap-2">
        <Chip onClick={() => sign('#')}># HASHTAGS</Chip>
        <Chip onClick={() => sign('@')}>@ MENTION</Chip>
      </div>
    </>
  );
}

/** The number of songs on the page. "Browse all" shows the others. */
const AT_HAND = 8;

function Sound({ clip }: PartProps) {
  // The chosen song may not be among these. Then no pill is pressed, but Chosen still shows it
  // underneath.
  const songs = latestAudioSongs(AT_HAND);
  // Undefined also when the draft has a song id but the song was taken down or given up. The
  // choice then disappears from this card, and checkClip refuses to promote it. Tapping a pill
  // sets the id anew and turns the post style to "promote".
  const song = songOf(clip);
  return (
    <section class="card mt-4">
      <div class="flex items-center justify-between">
        <h2 class="label">Sound</h2>
        {songs.length > 0 && (
          <button
            type="button"
            class="finger text-[13px] text-violet-light"
            onClick={() => way.visit('sounds')}
          >
            Browse all
          </button>
        )}
      </div>
      {songs.length === 0 && <p class="small mt-2">Create a song to attach audio.</p>}
      {songs.length > 0 && (
        <div class={css.pills}>
          <Growing onePhone={3}>
            {songs.map((each) => (
              <button
                key={each.id}
                type="button"
                aria-pressed={each === song}
                class={css.pill}
                onClick={() => selectTikTokSong(each)}
              >
                <Cover src={each.coverArt} size={38} radius={8} />
                <span class="min-w-0">
                  <span dir="auto" class="block truncate font-[640] text-[13px]">
                    {each.title || 'Untitled'}
                  </span>
                  <span class="small block">{isReleased(each) ? 'Released' : 'Unreleased'}</span>
                </span>
              </button>
            ))}
          </Growing>
        </div>
      )}
      {song && <Chosen song={song} hasCover={clip.cover !== null} />}
    </section>
  );
}

/**
 * Shows the chosen song, and offers its cover as long as the clip has none. A clip that takes this
 * offer has the same cover as its song, so clipOf doesn't mark it as having its own picture.
 */
const Chosen = ({ song, hasCover }: { song: Song; hasCover: boolean }) => (
  <>
    <div id="ctc-audio-selected" class={css.chosen}>
      <Cover src={song.coverArt} size={42} radius={8} />
      <span class="min-w-0 flex-1">
        <b dir="auto" class="block truncate font-[680]">
          {song.title || 'Untitled'}
        </b>
        <span class="small block">Selected for this ClipTok</span>
      </span>
      <Icon name="check" class="text-violet-light" />
    </div>
    {!hasCover && song.coverArt && (
      <div class="mt-3">
        <Chip onClick={() => draft.change({ cover: song.coverArt })}>Use its cover</Chip>
      </div>
    )}
  </>
);

/**
 * The value for the draft, then the label. The energy in the labels is plain text: what is charged
 * comes from CLIP in publish.ts, so a new price has to be entered in both. Going back from
 * "promote" to another style leaves the song in the draft, and the clip is still posted with it.
 */
const POST_STYLES: readonly (readonly [PostStyle, string])[] = [
  ['trend', 'Trend · 10 energy'],
  ['promote', 'Promote your song · 10 energy'],
  ['duet', 'Duet · 10 energy'],
];

/** The kind of post. */
const PostStyles = ({ clip }: PartProps) => (
  <div class="card mt-3">
    <SelectField
      id="tiktok-type"
      label="Post style"
      options={POST_STYLES}
      value={clip.style}
      onChange={(style) => draft.change({ style: style as PostStyle })}
    />
    <p class="small mt-2">Promote requires one of your songs. Trends and duets can use original audio.</p>
  </div>
);

/**
 * checkClip runs at each drawing, through whyNot, to find what stands in the way of posting. It
 * must therefore stay free of side effects. publishTikTok checks again, so this button isn't the
 * only guard.
 */
const Dock = ({ clip }: PartProps) => (
  <div class={`bar-text flex gap-2 ${css.dock}`}>
    <div class="grid w-[104px]">
      <PlainButton onClick={goBack}>BACK</PlainButton>
    </div>
    <div class="min-w-0 flex-1">
      <MainButton icon="arrow-up" obstacle={whyNot(() => checkClip(clip))} onClick={post}>
        POST
      </MainButton>
    </div>
  </div>
);
