import './furniture';
import './tree';
