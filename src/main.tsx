/*
 * Loads styles and platform support first, then starts the app.
 */
import './ui/first.css';
import './platform/older-browsers';
import { start } from './wiring/start';

start();
