import { Alarms } from './alarms'
import { Assessment } from './assessment'
import { Batteries } from './batteries'
import { Bills } from './bills'
import { Builds } from './builds'
import { Calculations } from './calculations'
import { Cleanings } from './cleaning'
import { Clock } from './clock'
import { Commands } from './commands'
import { Companies } from './companies'
import { Condition } from './condition'
import { Contracts } from './contracts'
import { Costs } from './costs'
import { Energy } from './energy'
import { Estate } from './estate'
import { Files } from './files'
import { type Loan, Loans } from './finance'
import { Gates } from './gates'
import { RunHealth } from './health'
import { Incidents } from './incidents'
import { Logs } from './logs'
import { Notices } from './notices'
import { type Account, People } from './people'
import { Projects } from './projects'
import { quiet } from './prompts'
import type { Station } from './stations'
import { Strings } from './strings'
import { type Colleague, Tasks } from './tasks'
import { Uploads } from './uploads'
import { Warnings } from './warnings'

export interface WorldOptions {
  /** The time that the world's clock shows when it begins. */
  now?: Date | string | number
  seed?: number
  stations?: number
  /** Only the edition "tamsu" knows tasks that report a day. */
  dailyReports?: boolean
}

/**
 * All that the platform knows. What users do changes it; everything else follows from the seed and the clock, and is
 * worked out when somebody asks.
 */
export class World {
  readonly clock: Clock
  readonly people = new People()
  readonly prompts = { ...quiet }
  readonly estate: Estate
  readonly stations: readonly Station[]
  /** Stations for which a loan is asked and nothing is built. */
  readonly planned: readonly Station[]
  readonly commands: Commands
  readonly energy: Energy
  readonly incidents: Incidents
  readonly condition: Condition
  readonly strings: Strings
  readonly batteries: Batteries
  readonly alarms: Alarms
  readonly warnings: Warnings
  readonly notices: Notices
  /** Whoever can ask for work or do it, at the stations that were there from the start. */
  readonly staff: readonly Colleague[]
  readonly tasks: Tasks
  readonly logs: Logs
  readonly bills: Bills
  readonly assessment: Assessment
  readonly gates: Gates
  readonly health: RunHealth
  readonly cleanings: Cleanings
  readonly costs: Costs
  /** Everybody with whom the tenants deal: who owns, builds, maintains and finances the stations. */
  readonly companies: Companies
  readonly contracts: Contracts
  readonly loans: Loans
  readonly projects: Projects
  readonly builds: Builds
  readonly calculations: Calculations

  /** What the users left here. */
  readonly uploads = new Uploads()
  /** The addresses of all files, those that users sent among them. */
  readonly files: Files
  readonly feedback: Record<string, unknown>[] = []
  /** The keys of the pictures that users gave to stations, by the stations' ids. */
  readonly stationPictures = new Map<string, string>()
  /** The home that each user of "2.0" chose. */
  readonly homePages = new Map<string, string>()
  /** The stations that users keep at hand, each as "user station". */
  readonly quickAccess = new Set<string>()
  /** The types of messages that a user does not want on his phone. */
  readonly mutedMessages = new Set<string>()
  /** Notes on versions that a user has closed. */
  readonly closedTips = new Set<string>()

  constructor({ now, seed = 1, stations = 40, dailyReports = false }: WorldOptions = {}) {
    this.clock = new Clock(now)
    this.files = new Files(this.clock)
    this.estate = new Estate(seed, this.clock, stations)
    this.stations = this.estate.stations
    this.planned = this.estate.planned
    this.loans = new Loans(this.clock, this.planned)
    this.projects = new Projects(this.clock, this.planned)
    this.builds = new Builds(this.clock, this.estate)
    this.calculations = new Calculations(this.clock)
    this.commands = new Commands(this.clock)
    this.energy = new Energy(seed, this.commands)
    this.incidents = new Incidents(seed, this.clock, this.stations)
    this.condition = new Condition(this.clock, this.energy, this.incidents, this.commands)
    this.strings = new Strings(this.clock, this.incidents, this.condition)
    this.batteries = new Batteries(seed, this.clock, this.energy, this.incidents)
    this.bills = new Bills(seed, this.clock)
    this.assessment = new Assessment(this.clock, this.energy)
    this.gates = new Gates(seed, this.clock, this.energy)
    this.health = new RunHealth(this.clock, this.energy)
    this.cleanings = new Cleanings(seed, this.clock, this.energy)
    this.costs = new Costs(seed, this.clock, this.energy)

    this.companies = new Companies([...this.stations, ...this.planned], this.people)
    this.contracts = new Contracts(this.companies, this.loans, this.estate)

    this.staff = this.people.accounts
      .filter(({ interest }) => interest !== 'bank')
      .map((account) => ({ account, stations: [...this.stationsOf(account)] }))
      .filter((colleague) => colleague.stations.length > 0)
    this.tasks = new Tasks(seed, this.clock, this.incidents, this.staff, dailyReports)
    this.logs = new Logs(this.tasks, this.people, this.clock)
    this.alarms = new Alarms(this.clock, this.incidents, this.tasks)
    this.warnings = new Warnings(this.clock, this.energy, this.incidents)
    this.notices = new Notices(this.clock, this.incidents, this.alarms, this.warnings, this.tasks)
  }

  /** The stations that a user may see. */
  stationsOf({ interest }: Account): readonly Station[] {
    return this.estate.of(interest)
  }

  loansOf(account: Account): Loan[] {
    return this.loans.of(this.stationsOf(account))
  }
}
