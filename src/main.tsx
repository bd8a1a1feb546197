import { render } from 'preact';
import './ui/theme.css';

render(<main class="text-title text-ink">Corvanta</main>, document.body);
