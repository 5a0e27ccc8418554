import './departments';
import './disks';
