import './quiz';
import './shooting';
import './today';
