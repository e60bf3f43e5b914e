import type { Point } from "../../engine";
import type { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import type { Touchable } from "../../game/scripts/frames/shared/touchables";
import { Collision } from "../../game/scripts/toolkit/Collision";

/** What a level's script says of lines, as far as it has any of this. */
interface Script {
	readonly config?: Readonly<Record<string, { notYet?: number | readonly number[]; warns?: number }>>;
	readonly refusals?: Readonly<Record<string, number | readonly number[]>>;
	readonly trueUntil?: Readonly<Record<number, string | readonly [row: string, then: number]>>;
	readonly lacks?: Readonly<Record<string, readonly (readonly [row: string, line: number])[]>>;
	readonly asksFor?: Readonly<Record<string, number>>;
	touchables?(at: Point): readonly Touchable[];
}

const BETWEEN = ">";

/** Refusals, warnings and reminders whose line or whose thing doesn't exist: nobody would ever say them. */
export function idleSayings(level: LevelBase, lines: ReadonlySet<number>): string[] {
	const script = level as unknown as Script;
	const { config = {}, refusals = {}, trueUntil = {}, lacks = {}, asksFor = {} } = script;
	const all = level.node.descendants();
	const names = new Set(all.flatMap((one) => [one.name, one.get(Collision)?.brushType ?? one.name]));
	for (const row of Object.keys(config)) for (const part of row.split(BETWEEN)) names.add(part);
	const endings = (script.touchables?.({ x: 0, y: 0 }) ?? []).flatMap(({ name, endings }) =>
		endings.map(({ warns = [] }) => ({ name, warns })),
	);
	const said: [what: string, line: number][] = [
		...endings.flatMap(({ name, warns }) =>
			[warns].flat().map((line): [string, number] => [`"${name}"`, line]),
		),
		...Object.entries(config).flatMap(([row, { notYet = [], warns = [] }]) =>
			[notYet, warns].flat().map((line): [string, number] => [`"${row}"`, line]),
		),
		...Object.entries(refusals).flatMap(([key, own]) =>
			[own].flat().map((line): [string, number] => [`refusal "${key}"`, line]),
		),
		...Object.entries(lacks).flatMap(([who, own]) =>
			own.map(([, line]): [string, number] => [`"${who}" in lacks`, line]),
		),
		...Object.entries(asksFor).map(([row, line]): [string, number] => [`"${row}" in asksFor`, line]),
		...Object.entries(trueUntil).flatMap(([line, until]) =>
			[Number(line), ...(typeof until === "string" ? [] : [until[1]])].map((one): [string, number] => [
				"trueUntil",
				one,
			]),
		),
	];
	const rows = [...Object.values(lacks).flatMap((own) => own.map(([row]) => row)), ...Object.keys(asksFor)];
	const things = [...Object.keys(refusals).flatMap((key) => key.split(BETWEEN)), ...Object.keys(lacks)];
	return [
		...said.flatMap(([what, line]) =>
			lines.has(line) ? [] : [`${what} says line ${line}, which isn't there`],
		),
		...rows.flatMap((row) => (row in config ? [] : [`there is no row "${row}" to wait for`])),
		...things.flatMap((name) =>
			!name || names.has(name) ? [] : [`a refusal names "${name}", which isn't there`],
		),
	];
}
