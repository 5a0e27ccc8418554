import './stores';
import './shelves';
import './journey';
import './lineup';
import './fights';
import './earnings';
import './publicity';
import './found';
