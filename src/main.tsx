import './ui/first.css';
import { start } from './wiring/start';

start();
