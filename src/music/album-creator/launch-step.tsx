/*
 * Shows a summary of the draft, then the choices of promo budget, rollout and distribution, and
 * last the costs. The step has no state of its own: each tap writes one field through changeDraft,
 * and the marked option is whichever equals the value in the album prop. The options come from the
 * tables in plans.data, so a new entry there appears here without further code.
 */
import { counted } from '../../common/counted';
import { Cover } from '../../ui/cover';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { textSize } from '../../ui/text-size';
import { titleSize } from '../catalog/title-field';
import { CostLines } from './cost-lines';
import { changeDraft, type ProjectDraft } from './draft';
import { StepTitle } from './numbered-steps';
import { DISTRIBUTIONS, PROMO_CAMPAIGNS, ROLLOUTS } from './plans.data';

/** The step for rollout, distribution and promotion. */
export function LaunchStep({ album }: { album: ProjectDraft }) {
  // The campaign is identified by its amount, not by an id. Two campaigns with the same amount
  // would both be marked and would share a key.
  const { marketing, releaseStrategy, distribution } = album;
  return (
    <>
      <StepTitle title="Launch Settings" line="Promo budget, distribution and confirm" />
      <Summary album={album} />
      <SectionTitle title="Promo Budget" />
      <div class="card py-1">
        {PROMO_CAMPAIGNS.map(({ amount, name, line }) => (
          <SheetRow
            key={amount}
            value={<span class={amount === marketing ? 'text-violet-light' : ''}>{name}</span>}
            line={line}
            isChosen={amount === marketing}
            onClick={() => changeDraft({ marketing: amount })}
          />
        ))}
      </div>
      <SectionTitle title="Rollout" />
      <Choices
        options={entries(ROLLOUTS).map(([id, { name, weeks }]) => ({ id, name, line: `${weeks} weeks` }))}
        current={releaseStrategy}
        onChange={(id) => changeDraft({ releaseStrategy: id })}
      />
      <SectionTitle title="Distribution" />
      <Choices
        options={entries(DISTRIBUTIONS).map(([id, { option }]) => ({ id, name: option }))}
        current={distribution}
        onChange={(id) => changeDraft({ distribution: id })}
      />
      <SectionTitle title="Costs" />
      <section class="card pt-1.5">
        <CostLines album={album} />
      </section>
    </>
  );
}

/**
 * Object.entries types its keys as plain strings. The cast brings back the exact ids, so that
 * onChange can pass them to changeDraft. It is true only while the tables hold no other keys than
 * their type names.
 */
const entries = <Id extends string, Value>(table: Readonly<Record<Id, Value>>) =>
  Object.entries(table) as [Id, Value][];

/**
 * Copes with a draft that is barely filled in: no title becomes "Untitled", and a missing type,
 * genre or mood is dropped together with its separator.
 */
function Summary({ album }: { album: ProjectDraft }) {
  const { cover, title, albumType, genre, mood, songs, collabs } = album;
  // Without collaborators the joined text is empty, which is falsy, so "Solo" takes its place.
  const artists = collabs.map(({ name }) => name).join(', ') || 'Solo';
  return (
    <section class="flex items-center gap-4">
      <Cover src={cover} size={112} radius={14} />
      <div class="min-w-0 flex-1">
        <h2
          dir="auto"
          class="figure line-clamp-3 leading-[1.12] break-words"
          style={{ fontSize: textSize(titleSize(title)) }}
        >
          {title || 'Untitled'}
        </h2>
        <p class="small mt-2">{[albumType, genre, mood].filter(Boolean).join(' · ')}</p>
        <p class="small line-clamp-2">
          {counted(songs.length, 'track')} · {artists}
        </p>
      </div>
    </section>
  );
}

/**
 * Id is inferred from the options, so current and onChange are held to the same set of ids.
 */
interface ChoicesProps<Id extends string> {
  /**
   * The line is optional because rollouts show their weeks there, while distributions have only a
   * name.
   */
  options: readonly { id: Id; name: string; line?: string }[];
  current: Id;
  /**
   * Also called when the current option is tapped again.
   */
  onChange: (id: Id) => void;
}

/** A few options side by side. */
function Choices<Id extends string>({ options, current, onChange }: ChoicesProps<Id>) {
  return (
    <div class="grid auto-cols-fr grid-flow-col gap-2">
      {options.map(({ id, name, line }) => (
        <button
          key={id}
          type="button"
          aria-pressed={id === current}
          class="choice-card px-3"
          onClick={() => onChange(id)}
        >
          <b class="text-[13px] leading-tight font-[680]">{name}</b>
          {line && <span class="small mt-auto pt-2">{line}</span>}
        </button>
      ))}
    </div>
  );
}
