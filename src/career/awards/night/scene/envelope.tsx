import { useEffect } from 'preact/hooks';
import { isOnChirp } from '../../../../common/chirp-account';
import { formatCompact, formatMoney } from '../../../../core/format';
import type { SeasonNominee } from '../../../../core/record/stage';
import { inLanguage } from '../../../../i18n/in-language';
import { vibrate } from '../../../../platform/vibrate';
import { Icon } from '../../../../ui/icon';
import { TextField } from '../../../../ui/text-field';
import { useLive } from '../../../../ui/use-live';
import { useTyped } from '../../../../ui/use-typed';
import { Confetti } from '../../pieces/confetti';
import { Face, Nominee, nameOf } from '../../pieces/face';
import { Trophy } from '../../pieces/trophy';
import { winnerOf } from '../../season-lists';
import { _awardNightNext, SUSPENSE, secondsLeft } from '../ceremony';
import { categoryHere, isOwn, type NightHere } from '../night';
import { BigWords } from './big-words';
import { Cue, Hall } from './hall';
import css from './hall.module.css';
import { useBeats } from './use-beats';

/** The countdown. It shows a different nominee every second, the player last, while the hall gets darker. */
export function Envelope({ here }: { here: NightHere }) {
  const left = useLive(secondsLeft);
  const { id } = categoryHere(here)!;
  const what = here.show.shortName === 'Gramophones' ? 'Gramophone' : 'Award';
  const nominees = here.season[id]!;
  const waiting = [...nominees.filter(({ isPlayer }) => !isPlayer), ...nominees.filter(isPlayerOf)];
  const seen = waiting[Math.min(waiting.length, SUSPENSE - left + 1) - 1]!;
  useEffect(() => vibrate(isOwn(here) ? HEARTBEAT : 0), [left]);
  return (
    <Hall here={here} light={(left - 1) / SUSPENSE}>
      <p class={css.line}>“And the {what} goes to…”</p>
      <div key={seen.artist} class={css.closeUp} data-you={seen.isPlayer}>
        <Face of={seen} size={216} />
        <p dir="auto">{nameOf(seen)}</p>
      </div>
      <div role="timer" class={css.count}>
        <b key={left} class="figure">
          {left}
        </b>
      </div>
      <p class={css.hush}>The crowd holds its breath…</p>
    </Hall>
  );
}
const isPlayerOf = ({ isPlayer }: SeasonNominee): boolean => isPlayer;
const HEARTBEAT = [18, 130, 26];

/** Milliseconds until the name and then everything else appears. These times also apply with effects switched off. */
const BEATS = [700, 2_100];
/** Longer, if the player is nominated. */
const OWN_BEATS = [1_500, 3_000];

export function Result({ here }: { here: NightHere }) {
  const beat = useBeats(isOwn(here) ? OWN_BEATS : BEATS);
  const { show, night, season } = here;
  const category = categoryHere(here)!;
  const { text: speech, change } = useTyped({ text: '' });
  const nominees = season[category.id]!;
  const winner = winnerOf(nominees)!;
  const { isPlayer } = winner;
  const isLast = night.currentIdx + 1 >= show.categories.length;
  const { buzz, cash, fans } = show.winBonus;
  const then = `${css.then} ${beat < 2 ? css.yet : ''}`;
  useEffect(() => vibrate(isPlayer && beat === 1 ? 90 : 0), [beat]);
  return (
    <Hall
      here={here}
      isCounted
      isHushed={beat < 2}
      light={[0, 0.16, isPlayer ? 1 : 0.55][beat]}
      dock={
        <div class={then}>
          <Cue onClick={() => _awardNightNext(speech)}>{isLast ? 'Wrap Up Night' : 'Next Category'}</Cue>
        </div>
      }
    >
      <p class={`label text-(--accent) ${then}`}>{inLanguage(category.name).toUpperCase()}</p>
      <div class={css.winner} style={{ '--seen': Number(beat === 2) }}>
        <Face of={winner} size={isPlayer ? 124 : 148} class={css.portrait} />
        {isPlayer && <Trophy showId={show.id} size={150} isFree />}
      </div>
      {/* The name looks the same for all nominees, so that nothing gives the winner away. */}
      <div aria-live="assertive" class={css.name} data-read={beat > 0} data-you={isPlayer && beat === 2}>
        <BigWords size={54}>{nameOf(winner).toUpperCase()}</BigWords>
      </div>
      <div class={then}>
        {isPlayer ? (
          <p class="mt-3 font-[680] text-(--accent)">
            +{buzz} Buzz · +{formatMoney(cash)} · +{formatCompact(fans)} fans
          </p>
        ) : (
          <>
            <p class="mt-2.5 text-ink-2">wins {category.name}</p>
            <p class="small mt-2 italic">“It's an honour just to be nominated.”</p>
          </>
        )}
      </div>
      {isPlayer && isOnChirp() && (
        <div class={`mt-7 w-full text-start ${then}`}>
          <TextField
            id="award-speech"
            label="Say something to the crowd"
            placeholder="Thank you… I want to dedicate this to…"
            rows={2}
            longest={280}
            value={speech}
            onChange={(text) => change({ text })}
          />
        </div>
      )}
      <section class={`mt-8 w-full text-start ${then}`}>
        <h2 class="label mb-1">All Nominees</h2>
        <ol>
          {nominees.map((nominee) => (
            <Standing key={nominee.artist} of={nominee} />
          ))}
        </ol>
      </section>
      {isPlayer && beat === 2 && <Confetti />}
    </Hall>
  );
}

const Standing = ({ of }: { of: SeasonNominee }) => (
  <li class={css.standing} data-won={of.winner}>
    <Nominee of={of} size={38} />
    {of.winner && (
      <b class="small shrink-0 text-(--accent)">
        <Icon name="trophy" /> Winner
      </b>
    )}
  </li>
);
