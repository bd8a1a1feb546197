import { Component } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { useFocusInside } from '../../../ui/use-focus-inside';
import { type XView, xState } from '../x-state';
import css from './chirp.module.css';
import { VIEWS } from './views';

interface ViewPageProps {
  view: XView;
  isShown: boolean;
  /** The button for a new post floats over its end. */
  underButton?: boolean;
}

/** A view of the app, which scrolls. Out of sight it does not follow the career. */
export class ViewPage extends Component<ViewPageProps> {
  override shouldComponentUpdate(next: ViewPageProps): boolean {
    return next.isShown || this.props.isShown;
  }

  override render(props: ViewPageProps) {
    return <Scroller {...props} />;
  }
}

function Scroller({ view, isShown, underButton }: ViewPageProps) {
  const { Header, Content } = VIEWS[view];
  const page = useFocusInside<HTMLDivElement>(isShown);
  const isNew = useRef(true);
  useLayoutEffect(() => {
    // A new page is at its top already, and asking for its place would have it measured now.
    if (!isNew.current) page.current!.scrollTop = 0;
    isNew.current = false;
  }, [xState.value.opened[view]]);
  return (
    <div
      ref={page}
      tabIndex={-1}
      class={`${css.scroller} ${underButton ? css.underButton : ''} ${isShown ? '' : 'hidden'}`}
    >
      {Header && <Header />}
      <Content />
    </div>
  );
}
