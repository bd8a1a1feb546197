/*
 * Shows the page where a dance challenge is put together and launched. The choices live in
 * danceDraft, not in the components: each control replaces the draft, and the page works out
 * price, potential, forecast and obstacle from it again. The launch button uses the same check as
 * the launch itself, so the reason shown is the one that would refuse it. A successful launch
 * clears the draft, leaves the page and opens the result.
 */
import { likely } from '../../../common/likely';
import { canPay, effort, inDollars, inOneLine } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { Choices } from '../../../ui/choices';
import { Cover } from '../../../ui/cover';
import { GrowingField } from '../../../ui/growing-field';
import { textSize } from '../../../ui/text-size';
import { useLive } from '../../../ui/use-live';
import { WorkPage } from '../../../ui/work-page';
import { livingSong } from '../../catalog/find';
import type { DanceDifficulty, DanceSeed } from '../record';
import {
  challengeText,
  checkDance,
  DANCE_ENERGY,
  type DanceDraft,
  DIFFICULTIES,
  danceDraft,
  dancePotential,
  dancePrice,
  danceWorth,
  hashtagOf,
  launchDanceChallenge,
  liveDance,
  SEEDS,
} from './dance';
import { coverOf } from './first-wave';
import { energyRow, Forecast } from './forecast';
import { HubButton, Potential } from './pieces';

/**
 * Sets a new object rather than altering the old one, and does nothing once the draft is gone, for
 * example after a launch.
 */
const change = (fields: Partial<DanceDraft>): void => {
  if (danceDraft.value) danceDraft.set({ ...danceDraft.value, ...fields });
};

/**
 * Keyed by difficulty, so a new one won't compile until it has a text here. The skill matters only
 * for Technical, where performance adds up to 8 points.
 */
const MOVES: Record<DanceDifficulty, string> = {
  Easy: 'Anyone can learn it in a minute.',
  Moderate: 'Takes an afternoon to learn, and it shows.',
  Technical: 'Very few can do it. Your stage skill helps.',
};

const CREATORS: Record<DanceSeed, string> = {
  Organic: 'You dance it first and hope it catches on',
  Micro: 'A dozen small creators join in',
  Major: 'A few creators everyone knows',
};

/** Lets the player prepare a dance challenge. */
export function DanceStudio() {
  const draft = useLive(danceDraft);
  const song = draft && livingSong(draft.songId);
  // There is nothing to show without a draft, or when its song can no longer be found.
  if (!song) return null;
  const price = dancePrice(draft.seed);
  // The amount appears only when creators are paid; an organic start has no cash price.
  const name = `Launch challenge${price.cash > 0 ? ` · ${inDollars(price)}` : ''}`;
  return (
    <WorkPage
      title="Dance challenge"
      line={<bdi>{song.title}</bdi>}
      cover={coverOf(song)}
      trailing={<HubButton />}
      actions={[{ name, run: launch, obstacle: whyNot(() => checkDance(song, draft)), isMain: true }]}
    >
      <Hashtag draft={draft} song={song} />
      <div class="card mt-5 grid gap-3.5">
        <Potential value={dancePotential(song, draft)} />
        <Outlook draft={draft} song={song} />
      </div>
      <Choices
        label="The move"
        choices={Object.keys(DIFFICULTIES) as DanceDifficulty[]}
        chosen={draft.difficulty}
        onChoose={(difficulty) => change({ difficulty })}
      />
      <p class="small mt-2">{MOVES[draft.difficulty]}</p>
      <Creators chosen={draft.seed} />
    </WorkPage>
  );
}

function launch(): void {
  const draft = danceDraft.value;
  // A refusal is thrown here, before the draft is cleared, so the player's choices survive it. If
  // the song is gone, nothing comes back and the page stays as it is.
  const challenge = draft && launchDanceChallenge(draft);
  if (!challenge) return;
  danceDraft.set(null);
  goBack();
  open('showCampaignResult', { id: challenge.id });
}

function Hashtag({ draft, song }: { draft: DanceDraft; song: Song }) {
  // The finished tag, not the typed text, sets the size, so an empty field fits its placeholder
  // too. Up to 17 characters get 20, up to 22 get 16, longer ones 14: #SaltChallenge has 14
  // characters and gets 20.
  const tag = hashtagOf(draft, song);
  return (
    <div class="flex items-center gap-4 pt-2">
      <Cover src={coverOf(song)} size={92} radius={14} />
      <div class="min-w-0 flex-1">
        <p class="label">Hashtag</p>
        <GrowingField
          id="vcs-hashtag"
          class="mt-1 font-[760] leading-[1.15] [font-stretch:108%] [&_textarea]:placeholder:text-ink-3"
          style={{ fontSize: textSize(tag.length > 22 ? 14 : tag.length > 17 ? 16 : 20) }}
          label="Hashtag"
          placeholder={hashtagOf({ ...draft, hashtag: '' }, song)}
          longest={60}
          value={draft.hashtag}
          onChange={(hashtag) => change({ hashtag })}
        />
        <p class="small mt-1 break-words">{challengeText(tag)}</p>
      </div>
    </div>
  );
}

function Outlook({ draft, song }: { draft: DanceDraft; song: Song }) {
  // Handed on as a function, because each call draws new luck. It changes nothing in the career,
  // so it may run as often as the forecast needs.
  const worth = () => danceWorth(song, draft);
  // A forecast would be pointless here, since checkDance refuses a second live dance for the song.
  if (liveDance(song)) return <p class="small">This song already has a live challenge.</p>;
  return (
    <Forecast
      rows={[
        ['eye', 'Views', likely(worth, ({ views }) => views)],
        ['user-group', 'Dancers', likely(worth, ({ uses }) => uses)],
        ...energyRow(DANCE_ENERGY),
      ]}
    />
  );
}

function Creators({ chosen }: { chosen: DanceSeed }) {
  return (
    <fieldset class="mt-5">
      <legend class="label mb-2">Who starts it?</legend>
      <div class="grid gap-2">
        {(Object.keys(SEEDS) as DanceSeed[]).map((seed) => {
          // The energy is the same for each choice, so only the cash decides whether a price turns
          // red. A choice that is too expensive can still be picked; the launch button then names
          // the obstacle.
          const { cash } = dancePrice(seed);
          const isOn = seed === chosen;
          return (
            <button
              key={seed}
              type="button"
              aria-pressed={isOn}
              class={`flex items-center gap-3 rounded-tile border px-3.5 py-3 text-left ${isOn ? 'border-violet bg-violet-soft' : 'border-line bg-stage'}`}
              onClick={() => change({ seed })}
            >
              <span class="min-w-0 flex-1">
                <b class="block font-[680]">{inSense(seed, 'creators')}</b>
                <span class="small block">{CREATORS[seed]}</span>
              </span>
              <b class={`figure text-[15px] ${canPay({ cash }) ? '' : 'text-down'}`}>
                {inOneLine(cash > 0 ? formatMoney(cash) : '', effort(DANCE_ENERGY)) || 'Free'}
              </b>
            </button>
          );
        })}
      </div>
    </fieldset>
  );
}
