import './stores';
import './shelves';
import './journey';
import './boss';
import './earnings';
import './found';
