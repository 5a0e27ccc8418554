import './reports';
import './salaries';
