import './grid';
import './quiz';
import './shooting';
import './today';
