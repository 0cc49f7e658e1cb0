export {MaintenanceOrbit} from './MaintenanceOrbit'
