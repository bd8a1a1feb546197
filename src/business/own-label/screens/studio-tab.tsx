/*
 * Draws the label's studio tab: a row of upgrades that are bought with a tap, and below it the
 * departments with whoever heads them. The cards and rows come from two fixed tables, and the
 * label supplies the level or the person for each key. Buying happens right here through
 * lblBuyUpgrade, while a department only opens its own page, where staff are handled.
 */
import { open } from '../../../core/page';
import type { OwnedLabel } from '../../../core/record/own-label';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { lblMoney } from '../money-text';
import { lblStaff } from '../staff';
import { lblPointsAvailable } from '../standing';
import { LBL_DEPTS, LBL_UPGRADES } from '../tables.data';
import { BEST_UPGRADE, checkUpgrade, lblBuyUpgrade, lblUpgradeCost, upgradeLevel } from '../upgrades';
import css from './label.module.css';
import { LabelIcon } from './room';

/** The studio's equipment and the people who run the departments. */
export function StudioTab({ label }: { label: OwnedLabel }) {
  // Shown in the sentence above the cards; whether a single upgrade can be bought is decided for
  // each card by checkUpgrade.
  const points = lblPointsAvailable(label);
  return (
    <>
      <SectionTitle title="Studio Upgrades" />
      <p class="small mb-3">
        {sentence`Each level costs 1 label point and cash. You have ${<b class={css.accent}>{points}</b>}.`}
      </p>
      <ul class="side-scroll items-stretch gap-3!">
        {LBL_UPGRADES.map(({ key, name, icon, desc }) => {
          // The level is part of the item's key, so a purchase that takes an upgrade from 2 to 3
          // replaces the item instead of updating it. The same level goes along with the purchase,
          // which ties a tap to the level that the card was showing.
          const level = upgradeLevel(label, key);
          // Runs the check without buying and keeps the reason for a refusal, if there is one. The
          // reason only dims the card and its price; the button stays active, so a tap still
          // reaches lblBuyUpgrade, which has to cope with a refusal itself. At BEST_UPGRADE the
          // bar is full and "MAX" replaces the price, so no cost is asked for beyond the last
          // level.
          const obstacle = whyNot(() => checkUpgrade(label, key));
          return (
            <li key={`${key} ${level}`} class="rests-first w-[168px] shrink-0 large-text:w-[240px]">
              <button
                type="button"
                class={`${css.panel} flex h-full w-full flex-col text-start ${obstacle ? 'out-of-reach' : 'border-(--accent)!'}`}
                onClick={() => lblBuyUpgrade(label, key, level)}
              >
                <LabelIcon icon={icon} color="var(--accent-ink)" />
                <b class="mt-3 leading-tight">{name}</b>
                <span class="small mt-1.5 mb-3 flex-1">{desc}</span>
                <ProgressBar value={level / BEST_UPGRADE} colour="var(--accent)" />
                <span class="small mt-2 flex justify-between">
                  <span>{`${level}/${BEST_UPGRADE}`}</span>
                  <b class={obstacle ? '' : css.accent}>
                    {level >= BEST_UPGRADE ? 'MAX' : lblMoney(lblUpgradeCost(level))}
                  </b>
                </span>
              </button>
            </li>
          );
        })}
      </ul>
      <SectionTitle title="Departments" />
      <p class="small">Each department runs itself once staffed. Tap to scout, hire, or replace.</p>
      <ul class="mt-1 divide-y divide-line">
        {LBL_DEPTS.map(({ key, name, role, icon }) => {
          // Missing while the post is vacant. The icon's colour, the name and the line below it
          // each have a version for that case, and the row opens the department either way,
          // because hiring starts there too.
          const head = lblStaff(label, key);
          return (
            <li key={key}>
              <button
                type="button"
                class="flex min-h-17 w-full items-center gap-3 py-2.5 text-start"
                onClick={() => open('label-dept', { dept: key })}
              >
                <LabelIcon icon={icon} color={head ? 'var(--accent-ink)' : 'var(--color-ink-3)'} />
                <span class="min-w-0 flex-1">
                  <span class="label block">{name}</span>
                  <b class={`block truncate ${head ? '' : 'text-ink-2'}`}>{head?.name ?? 'Vacant'}</b>
                  <span class="small block truncate">
                    {head
                      ? `Skill ${head.skill} • ${head.exp}y exp • ${lblMoney(head.salary)}/wk`
                      : sentence`${role} • not hired`}
                  </span>
                </span>
              </button>
            </li>
          );
        })}
      </ul>
    </>
  );
}
