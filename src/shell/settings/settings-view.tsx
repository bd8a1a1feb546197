/*
 * Draws the settings in two layers: a front page that stays mounted, and the section whose title
 * is in `openSettingsSection`. A row with `opens` writes a title there, `useLive` makes
 * `SettingsView` draw again, and the title is looked up in `settingsDirectory()`. Both layers hand
 * their rows to `Group`, which drops the hidden ones, and `Row` picks a control by the properties
 * it finds.
 */
import type { ComponentChildren } from 'preact';
import { updateUI } from '../../core/page';
import { NO_CAREER } from '../../core/record/identity';
import { state } from '../../core/state';
import { inLanguage, inSense } from '../../i18n/in-language';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { ScreenHeader } from '../../ui/screen-header';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SheetRow } from '../../ui/sheet-row';
import { Switch } from '../../ui/switch';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import { goBack } from '../router/path';
import { switchView } from '../router/switch-view';
import { openSettingsSection, type SettingsRow, settingsDirectory } from './settings-rows';

export function SettingsView() {
  const title = useLive(openSettingsSection);
  // Titles serve as keys here, so of two sections with the same title, the second could not be
  // reached. If no section matches, the front page shows.
  const section = settingsDirectory().sections.find((each) => each.title === title);
  return (
    <>
      <Layer isShown={!section}>
        <FrontPage />
      </Layer>
      {section && (
        <Layer key={title} isShown>
          <ScreenHeader title={title} isInside onBack={goBack} />
          {section.first && <section.first />}
          {section.rows.length > 0 && <Group rows={section.rows} />}
        </Layer>
      )}
    </>
  );
}

/** The front page stays behind the open section, so that the player finds it as they left it. */
function Layer({ isShown, children }: { isShown: boolean; children: ComponentChildren }) {
  // While the layer is hidden, the hook gets undefined instead of false. The `tabIndex` of -1 lets
  // code focus the page without making it a stop for the Tab key.
  const page = useFocusInside<HTMLDivElement>(isShown || undefined);
  return (
    <div
      ref={page}
      tabIndex={-1}
      class={`settings-page custom-scroll outline-none ${isShown ? '' : 'hidden'}`}
    >
      {children}
    </div>
  );
}

function FrontPage() {
  const isNamed = state.name && state.name !== NO_CAREER;
  return (
    <>
      <h1 class="figure py-2 text-[34px]">Settings</h1>
      <button type="button" class="settings-profile" onClick={() => switchView('dashboard')}>
        <Avatar name={state.name} picture={state.avatar} size={52} />
        <span class="min-w-0 flex-1">
          <b dir="auto" class="title line-clamp-3 text-[18px] break-words text-left">
            {isNamed ? state.name : inLanguage('Your career')}
          </b>
          <span class="small">View your career</span>
        </span>
        <Icon name="chevron-right" class="text-small text-ink-3" />
      </button>
      {settingsDirectory().front.map((rows) => (
        <Group key={rows[0]?.label} rows={rows} />
      ))}
    </>
  );
}

/**
 * A row without `isShown` gives undefined, which counts as shown; it takes an explicit false to
 * hide one. Labels are the keys, so they have to differ within a group.
 */
function Group({ rows }: { rows: readonly SettingsRow[] }) {
  return (
    <div class="card py-1">
      {rows.map((row) => row.isShown?.() !== false && <Row key={row.label} row={row} />)}
    </div>
  );
}

function Row({ row }: { row: SettingsRow }) {
  // Comes first because such a row draws itself, without the icon, label and detail prepared
  // below.
  if ('draws' in row) return <row.draws />;
  const { icon, id, label } = row;
  const line = typeof row.detail === 'function' ? row.detail() : row.detail;
  const look = { icon, id, value: label, line };

  if ('opens' in row)
    return <SheetRow {...look} chevron onClick={() => openSettingsSection.set(row.opens)} />;
  if ('run' in row)
    return <SheetRow {...look} tone={row.danger ? 'danger' : undefined} chevron onClick={() => row.run()} />;
  if ('choices' in row)
    return (
      <div class="border-line pb-3 not-last:border-b">
        <div>
          <SheetRow {...look} />
        </div>
        <SegmentedTabs
          label={label}
          tabs={row.choices.map(([id, name]) => [id, inSense(name, 'a setting')] as const)}
          current={row.chosen()}
          onChange={row.choose}
        />
      </div>
    );
  // Switches are what remains after the checks above, so another kind of row needs its own check
  // before this. The value is set before `updateUI()`, so that the redraw reads the new `isOn()`.
  const change = (isOn: boolean) => {
    row.set(isOn);
    updateUI();
  };
  return <SheetRow {...look} trailing={<Switch label={label} isOn={row.isOn()} onChange={change} />} />;
}
