/*
 * Draws the Memberships screen from the tools that features register. `HubView` takes the open tab
 * from `hubTab`, which lives outside the component so that `openMembershipHub` can set it before
 * the view opens. Each section title of that tab goes to `ToolSection`, which picks its tools, and
 * `ToolRow` makes a named tool either a row that opens something or a switch.
 */
import { orNothing } from '../../core/or-nothing';
import { showToast, updateUI } from '../../core/page';
import { answerThrown } from '../../core/refusal';
import { allTools } from '../../shell/features';
import { TOOL_SECTIONS, type Tool, type ToolTab } from '../../shell/tools';
import { Below, Growing } from '../../ui/growing';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SheetRow } from '../../ui/sheet-row';
import { Switch } from '../../ui/switch';
import { useLive } from '../../ui/use-live';
import css from './hub.module.css';
import { hubTab } from './hub-tab';

/**
 * The labels are also the page titles. `HubView` looks its tab up here without a fallback, so a
 * new `ToolTab` needs an entry, or drawing it throws. The type check doesn't notice a missing one.
 */
const TABS = [
  ['premium', 'Member tools'],
  ['mogul', 'Mogul tools'],
] as const satisfies [ToolTab, string][];

export function HubView() {
  const tab = useLive(hubTab);
  // The last section is split off for `Below`. With a single section, nothing stands before it.
  const sections = TOOL_SECTIONS[tab].map((title) => <ToolSection key={title} title={title} />);
  return (
    <Page
      title={TABS.find(([id]) => id === tab)![1]}
      line="Member dashboard"
      top={<SegmentedTabs label="Memberships" tabs={TABS} current={tab} onChange={hubTab.set} />}
      list={tab}
    >
      {tab === 'premium' && (
        <div class={css.hero}>
          <img src="assets/branding/corvanta-splash.png" alt="CVT" draggable={false} />
        </div>
      )}
      {sections.slice(0, -1)}
      <Below>{sections.at(-1)}</Below>
    </Page>
  );
}

function ToolSection({ title }: { title: Tool['section'] }) {
  // Only an explicit false hides a tool. One without `isShown` gives undefined and stays.
  const tools = allTools().filter(({ section, isShown }) => section === title && isShown?.() !== false);
  if (tools.length === 0) return null;
  // Tools with a `name` share one card as rows, below those that draw themselves, whatever their
  // order in the list.
  const rows = tools.filter((tool) => 'name' in tool);
  return (
    <section aria-label={title}>
      <SectionTitle title={title} />
      {tools.map((tool) => 'draw' in tool && <tool.draw key={tool.place} />)}
      {rows.length > 0 && (
        <div class="card py-1">
          <Growing onePhone={5}>
            {rows.map((tool) => (
              <ToolRow key={tool.name} tool={tool} />
            ))}
          </Growing>
        </div>
      )}
    </section>
  );
}

function ToolRow({ tool }: { tool: Extract<Tool, { name: string }> }) {
  const { icon, name, line } = tool;
  const look = {
    icon,
    value: name,
    line: typeof line === 'function' ? orNothing(`The line of ${name}`, line) : line,
  };
  if ('opens' in tool) return <SheetRow {...look} chevron onClick={() => launch(tool)} />;
  const change = (isOn: boolean) => {
    tool.set(isOn);
    updateUI();
  };
  return <SheetRow {...look} trailing={<Switch label={name} isOn={tool.isOn()} onChange={change} />} />;
}

/** If a tool can't be opened, the player is told, because otherwise the tap would seem to do nothing. */
async function launch({ name, opens }: Extract<Tool, { opens: unknown }>): Promise<void> {
  try {
    // The `await` brings a rejected promise into the catch as well as a direct throw.
    await opens();
  } catch (fault) {
    // A fault that is answered here gets neither the log entry nor the general message.
    if (answerThrown(fault)) return;
    console.error('[TOOL]', name, fault);
    showToast('Could not open tool', 'Please try again.', 'error');
  }
}
