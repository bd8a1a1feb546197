/*
 * Shows the content of the modal in which the player answers one leak. The leak is looked up by id
 * and drawn with its cover, title and figures, followed by a row for each entry of ANSWERS that
 * its own isOffered doesn't rule out. A tap runs choose, which calls respond at once or puts a
 * confirmation in front of it. Nothing here changes the leak itself; that is left to respond.
 */
import { whyNotPay } from '../../common/price';
import { withSign } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { textSize } from '../../ui/text-size';
import { WholeParts } from '../../ui/whole-parts';
import { projectWith } from '../catalog/find';
import type { LeakAnswer, LeakIncident } from '../catalog/leak';
import { leakedSongs, leakWith } from '../catalog/leak-incidents';
import { ANSWERS, type Answer } from './answers';
import { LeakFigures } from './leak-figures';
import css from './leaks.module.css';
import { respond } from './respond';

/** Tells the player about a leak and lets them react. */
export function LeakDecision({ id }: { id: string }) {
  const leak = leakWith(id);
  if (!leak) return null;
  // Object.entries types its keys as plain strings, so the cast brings back the link to
  // LeakAnswer. The rows keep the order in which ANSWERS lists them.
  const answers = Object.entries(ANSWERS) as [LeakAnswer, Answer][];
  return (
    <div class="text-ink">
      <div class={css.scene}>
        <span class={css.spreading}>
          <Cover src={coverOf(leak)} size={72} />
        </span>
        <div class="min-w-0">
          <p class="small">
            <WholeParts of={`${leak.date} · ${whatCirculates(leak)}`} />
          </p>
          <h3
            dir="auto"
            class="figure mt-1.5 break-words leading-[1.1]"
            style={{ fontSize: textSize([...leak.title].length <= 24 ? 23 : 17) }}
          >
            {leak.title}
          </h3>
        </div>
      </div>
      <p class="mt-4 text-[14px] text-ink-2">Unreleased music has surfaced online. Choose how to respond.</p>
      <LeakFigures leak={leak} />
      {leak.investigationResult && (
        <p class="small mt-4 flex items-center gap-2 px-1">
          <Icon name="magnifying-glass" />
          Investigation: {leak.investigationResult}
        </p>
      )}
      <div class="mt-5 flex justify-between gap-3">
        <p class="label">Your response</p>
        <p class="label">Debut streams</p>
      </div>
      {answers
        .filter(([, { isOffered }]) => isOffered?.(leak) ?? true)
        .map(([key, answer]) => (
          <Choice key={key} leak={leak} answer={answer} onClick={() => choose(leak, key)} />
        ))}
    </div>
  );
}

function choose(leak: LeakIncident, key: LeakAnswer): void {
  const { label, question } = ANSWERS[key];
  // Wrapped in a function so that the confirmation sheet can run it later, once the player has
  // agreed.
  const answer = () => respond(leak.id, key);
  if (question) confirmSheet(question(leak), answer, { yesLabel: label });
  else answer();
}

function Choice({ leak, answer, onClick }: { leak: LeakIncident; answer: Answer; onClick: () => void }) {
  const { icon, label, detail, price, debut } = answer;
  // The first song stands for the whole leak, because leakMusic gives every track the same factor.
  // A song without a factor counts as 1, which is no change. An answer without debut leaves this
  // undefined, and the row then shows no percentage. A result of 0.82 becomes -18.
  const factor = debut?.(leakedSongs(leak)[0]?.leakDebutFactor ?? 1);
  return (
    <SheetRow
      icon={icon}
      value={label}
      line={detail(leak)}
      obstacle={price && whyNotPay(price(leak))}
      trailing={factor !== undefined && <DebutChange percent={Math.round((factor - 1) * 100)} />}
      tone={answer === ANSWERS.scrap ? 'danger' : undefined}
      onClick={onClick}
    />
  );
}

function DebutChange({ percent }: { percent: number }) {
  const tone = percent > 0 ? 'text-up' : percent < 0 ? 'text-down' : 'text-ink-3';
  return <span class={`figure text-[16px] ${tone}`}>{percent === 0 ? '±0%' : `${withSign(percent)}%`}</span>;
}

/** A short text about the leak: "3 tracks circulating". */
function whatCirculates({ kind, trackIds, fullLeak }: LeakIncident): string {
  // The singular needs its own text, since the line below inserts the number into a plural.
  if (kind === 'album' && trackIds.length === 1) return '1 track circulating';
  if (kind === 'album') return sentence`${trackIds.length} tracks circulating`;
  return fullLeak ? 'Full track circulating' : 'Snippets circulating';
}

function coverOf(leak: LeakIncident): string | null | undefined {
  // A leaked song can carry the projectId of its album too, so the kind decides whether the
  // album's cover is used. If the album has none, the first leaked song with a cover supplies it.
  const album = leak.kind === 'album' ? projectWith(leak.projectId ?? '') : undefined;
  return album?.coverArt || leakedSongs(leak).find(({ coverArt }) => coverArt)?.coverArt;
}
