import './trading';
import './week';
