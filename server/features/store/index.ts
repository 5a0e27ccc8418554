import './stores';
import './shelves';
import './journey';
import './boss';
import './fights';
import './earnings';
import './found';
