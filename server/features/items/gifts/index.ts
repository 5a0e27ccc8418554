import './daily';
import './limited';
import './offers';
import './payments';
import './privileges';
