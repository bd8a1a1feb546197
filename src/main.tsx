import './ui/theme.css';
import { start } from './wiring/start';

start();
