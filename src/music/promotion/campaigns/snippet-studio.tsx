/*
 * Lets the player put a snippet together and post it. The choices are written to the shared
 * snippetDraft, and useLive redraws the page with the new draft. The ring shows the score without
 * luck, while the forecast beside it runs the real calculation, with luck and the wear from
 * earlier snippets. The button takes its obstacle from checkSnippet, the same check that the
 * launch repeats. Posting clears the draft and moves on to the result.
 */
import { likely } from '../../../common/likely';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { chooseCover } from '../../../shell/making/choose-cover';
import { goBack } from '../../../shell/router/path';
import { Choices } from '../../../ui/choices';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { TextField } from '../../../ui/text-field';
import { useLive } from '../../../ui/use-live';
import { WorkPage } from '../../../ui/work-page';
import { livingSong } from '../../catalog/find';
import type { SnippetHook, SnippetVisual } from '../record';
import { AppSwitches } from './app-switches';
import css from './campaigns.module.css';
import { energyRow, Forecast } from './forecast';
import { HubButton, Potential } from './pieces';
import {
  captionOf,
  checkSnippet,
  clipCover,
  HOOKS,
  LENGTHS,
  launchSnippetCampaign,
  SNIPPET,
  type SnippetDraft,
  snippetDraft,
  snippetPotential,
  snippetWorth,
  VISUALS,
} from './snippet';

interface PartProps {
  draft: SnippetDraft;
  song: Song;
}

/**
 * Taken out of the draft once and called without its object, so change must not depend on this.
 */
const { change } = snippetDraft;

/** Lets the player prepare a snippet of an unreleased song. */
export function SnippetStudio() {
  const draft = useLive(snippetDraft);
  // Without a draft or a living song the page draws nothing. This is also the state right after
  // posting, when the draft has been cleared.
  const song = draft && livingSong(draft.songId);
  if (!song) return null;
  return (
    <WorkPage
      title="New snippet"
      line={<bdi>{song.title}</bdi>}
      cover={clipCover(draft, song)}
      trailing={<HubButton />}
      actions={[
        {
          name: buttonOf(draft.apps.length),
          run: post,
          obstacle: whyNot(() => checkSnippet(draft)),
          isMain: true,
        },
      ]}
    >
      <div class="flex gap-4 pt-2">
        <Preview draft={draft} song={song} />
        <div class="flex min-w-0 flex-1 flex-col justify-between gap-3">
          <Potential value={snippetPotential(song, draft)} />
          <Outlook draft={draft} song={song} />
        </div>
      </div>
      <Choices
        label="Which part?"
        choices={Object.keys(HOOKS) as SnippetHook[]}
        chosen={draft.hook}
        onChoose={(hook) => change({ hook })}
      />
      <Choices
        label="Look"
        choices={Object.keys(VISUALS) as SnippetVisual[]}
        chosen={draft.visual}
        onChoose={(visual) => change({ visual })}
      />
      <Choices
        label="Length"
        choices={LENGTHS}
        chosen={draft.length}
        onChoose={(length) => change({ length })}
        show={(seconds) => `${seconds} s`}
      />
      <div class="mt-5">
        <TextField
          id="vcs-caption"
          label="Caption"
          rows={2}
          longest={200}
          placeholder={captionOf({ ...draft, caption: '' }, song)}
          value={draft.caption}
          onChange={(caption) => change({ caption })}
        />
      </div>
      <AppSwitches chosen={draft.apps} onChange={(apps) => change({ apps })} />
    </WorkPage>
  );
}

function post(): void {
  // Reads the current draft instead of one captured while drawing. A second tap finds null and
  // stops here, so the player doesn't pay or post twice.
  const draft = snippetDraft.value;
  if (!draft) return;
  // Throws a Refusal if the snippet can't be posted. The lines below then don't run, so the draft
  // and the studio stay as they are.
  const { id } = launchSnippetCampaign(draft);
  snippetDraft.set(null);
  // Leaves the studio before the result opens. Its draft is gone, so coming back to it from the
  // result would show an empty page.
  goBack();
  open('showCampaignResult', { id });
}

/**
 * For example, 1 gives POST TO 1 PLATFORM and 3 gives POST TO 3 PLATFORMS. With 0 the text names
 * what is missing, in line with the refusal of checkSnippet.
 */
const buttonOf = (apps: number): string =>
  apps === 0 ? 'CHOOSE A PLATFORM' : `POST TO ${apps} PLATFORM${apps === 1 ? '' : 'S'}`;

function Preview({ draft, song }: PartProps) {
  // The chosen picture goes into the draft and leaves the song's cover alone. Setting it back to
  // null, as the button below the preview does, brings the song cover back.
  const choose = () => chooseCover(snippetDraft, song.title, (cover) => change({ cover }));
  return (
    <div class="w-[34%] max-w-[148px] shrink-0">
      <button
        type="button"
        aria-label="Choose a picture"
        class={css.clip}
        data-look={draft.visual}
        onClick={choose}
      >
        <Cover id="v2-snippet-art" src={clipCover(draft, song)} size="100%" radius={0} class={css.picture} />
        {draft.visual === 'Lyrics' && (
          <span dir="auto" class={css.lyrics}>
            {song.title}
          </span>
        )}
        <span class={css.over}>
          <span dir="auto" class="line-clamp-2 font-[620] text-[11px] leading-tight">
            {captionOf(draft, song)}
          </span>
          <span class="mt-1 flex items-center gap-1 text-[10px] opacity-80">
            <Icon name="music" class="text-[9px]" />
            <span class="truncate">
              {draft.hook} · {draft.length} s
            </span>
          </span>
        </span>
        <span class={css.camera}>
          <Icon name="camera" />
        </span>
      </button>
      {draft.cover && (
        <button
          type="button"
          class="small finger mt-2 w-full text-center text-violet-light"
          onClick={() => change({ cover: null })}
        >
          Use song cover
        </button>
      )}
    </div>
  );
}

function Outlook({ draft, song }: PartProps) {
  // Stops before any calculation, since without an app there is no reach to estimate.
  if (draft.apps.length === 0) return <p class="small">Choose where to post it.</p>;
  // Passed on as a function and not as a result, because each call draws new luck. This is
  // possible while drawing because snippetWorth changes nothing.
  const worth = () => snippetWorth(song, draft);
  return (
    <Forecast
      rows={[
        ['eye', 'First views', likely(worth, ({ views }) => views)],
        ['bookmark', 'Pre-saves', likely(worth, ({ preSaves }) => preSaves)],
        ['fire', 'Hype', likely(worth, ({ hype }) => hype)],
        ...energyRow(SNIPPET.energy),
      ]}
    />
  );
}
