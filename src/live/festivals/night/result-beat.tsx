/*
 * Shows the verdict, the rewards and the log once the set is over. The score picks the tier, which
 * decides the heading, its colour and the words on the button. Nothing is paid out until that
 * button calls `fesNightFinish`, which adds the rewards to the career and ends the night.
 */
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { signed } from '../signed';
import type { NightHere } from './night';
import css from './night.module.css';
import { fesNightFinish, fesNightTier, isFlop, rewardsOf } from './outcome';
import { GoButton, NightFrame, Worth } from './pieces';

export function ResultBeat(here: NightHere) {
  const { festival, night } = here;
  const tier = fesNightTier(night.score);
  const { fans, buzz, streams } = rewardsOf(here);
  return (
    <NightFrame
      festival={festival}
      kicker={`${night.slot} · ${festival.city}`}
      title={festival.name}
      isOnStage
      dock={
        <GoButton colour={tier.colour} onClick={fesNightFinish}>
          {isFlop(tier) ? 'Face the morning' : 'Take it in'}
        </GoButton>
      }
    >
      <p class="label text-center">The set is over</p>
      <h2
        class={`figure mt-2 mb-4 text-center text-[30px] leading-[1.1]! ${css.verdict}`}
        style={{ color: tier.colour }}
      >
        {tier.label}
      </h2>
      <div class="grid grid-cols-3 gap-2">
        <Reward label="FANS" amount={fans} />
        <Reward label="BUZZ" amount={buzz} />
        <Reward label="STREAMS" amount={streams} />
      </div>
      <SectionTitle title="How the night went" />
      <ol>
        {night.log.map(({ t, d, v }, place) => (
          <li key={place} class={css.told} style={{ '--place': place }}>
            <Worth of={v} />
            <span class="min-w-0">
              <span class="label block">{t}</span>
              <span class="mt-1 block text-[14px] text-ink-2">{d}</span>
            </span>
          </li>
        ))}
      </ol>
    </NightFrame>
  );
}

/**
 * In the lowest tier, fans and buzz go down but streams stop at 0. With a prestige of 60, the buzz
 * is (28 + 42) × −0.1 = −7. A zero gets the same tone as a gain.
 */
const Reward = ({ label, amount }: { label: string; amount: number }) => (
  <FigureTile
    label={label}
    figure={signed(amount)}
    tone={amount < 0 ? 'text-down' : 'text-up'}
    toneOfZero="text-up"
  />
);
