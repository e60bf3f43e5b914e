import { clock, report, storage } from "../../../engine";

/** What a reward gives. */
export enum SignInType {
	/** Free hints. */
	TIP = 0,
	/** Unlock tickets. */
	UNLOCKLEVEITES = 1,
	/** All levels are open for a day; the amount is the hours on the card. */
	EXPREIENCECARD = 2,
}

/** A day of the sign-in week. */
export interface SignInEntry {
	day: number;
	itemCount: number;
	itemType: SignInType;
	/** True for the current day alone. */
	conditionMet: boolean;
	claimed: boolean;
}

/** The current day, 1 to 7, and when it became that. */
export interface SignInDayData {
	day: number;
	date: string;
}

export interface SignInWeek {
	days: SignInEntry[];
	today: SignInDayData;
}

const DAYS = "brvtqSignInData";
const TODAY = "brvtqDayData";

const { TIP, UNLOCKLEVEITES, EXPREIENCECARD } = SignInType;
const REWARDS = [
	[UNLOCKLEVEITES, 1],
	[UNLOCKLEVEITES, 2],
	[EXPREIENCECARD, 6],
	[UNLOCKLEVEITES, 3],
	[TIP, 3],
	[UNLOCKLEVEITES, 3],
	[EXPREIENCECARD, 24],
] as const;

/** Whether a stored day is one, with a reward that can be given. */
function isDay(entry: Partial<SignInEntry> | null | undefined, day: number): boolean {
	const isKind = [TIP, UNLOCKLEVEITES, EXPREIENCECARD].some((type) => type === entry?.itemType);
	return entry?.day === day && isKind && Number.isInteger(entry.itemCount);
}

/** The stored week. None is stored at first; one of which a part is missing or damaged counts as none. */
function readWeek(): SignInWeek | null {
	try {
		const days = JSON.parse(storage.get(DAYS) ?? "null");
		const today = JSON.parse(storage.get(TODAY) ?? "null");
		const whole =
			Array.isArray(days) &&
			REWARDS.every((_, i) => isDay(days[i], i + 1)) &&
			Number.isInteger(today?.day) &&
			today.day >= 1 &&
			today.day <= REWARDS.length &&
			Number.isFinite(Date.parse(today.date));
		if (!whole) return null;
		// The phone's clock was ahead on that day. Counted from now, the next day is not as far away as the clock was.
		if (Date.parse(today.date) > clock.date()) {
			today.date = now();
			storage.set(TODAY, JSON.stringify(today));
		}
		return { days, today };
	} catch {
		return null;
	}
}

/** Keeps the week. */
export function storeWeek({ days, today }: SignInWeek): void {
	storage.set(TODAY, JSON.stringify(today));
	storage.set(DAYS, JSON.stringify(days));
}

function now(): string {
	return new Date(clock.date()).toISOString();
}

function newWeek(): SignInWeek {
	return {
		days: REWARDS.map(([itemType, itemCount], i) => ({
			day: i + 1,
			itemCount,
			itemType,
			conditionMet: i === 0,
			claimed: false,
		})),
		today: { day: 1, date: now() },
	};
}

/** Whether the calendar day after that moment has begun. */
function isPastDay(date: string): boolean {
	const midnight = new Date(date);
	midnight.setHours(24, 0, 0, 0);
	return clock.date() >= midnight.getTime();
}

/**
 * The week as it stands today. The next day begins once a reward has been taken and midnight has passed; that is
 * stored with its own reward only, so a day on which nothing is taken is never lost.
 */
export function openWeek(): SignInWeek {
	const stored = readWeek();
	if (!stored && storage.get(DAYS)) {
		report("the sign-in days cannot be read; a new week begins");
		for (const key of [DAYS, TODAY]) storage.setAside(key);
	}
	const isOver = stored && stored.today.day >= REWARDS.length && isPastDay(stored.today.date);
	const week = stored && !isOver ? stored : newWeek();
	const { days } = week;
	const hasMoved = days[week.today.day - 1]?.claimed && isPastDay(week.today.date);
	const today = hasMoved ? { day: week.today.day + 1, date: now() } : week.today;
	for (const entry of days) entry.conditionMet = entry.day === today.day;
	storeWeek(week);
	return { days, today };
}

/** Whether the sign-in button is marked: there is no record yet, or a day has begun whose reward waits. */
export function signMarkerShown(): boolean {
	const week = readWeek();
	if (!week) return true;
	const { days, today } = week;
	return !!days[today.day - 1]?.claimed && isPastDay(today.date);
}
