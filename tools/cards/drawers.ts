import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism, getPriority, setPriority } from "node:os";
import { inOnePiece } from "../onePiece.ts";
import type { Answer } from "./drawer";

interface Order {
	readonly id: number;
	readonly done: (file: string) => void;
	readonly fail: (error: Error) => void;
}

/** A process needs a second or two to start: it must have so many cards to draw. */
const WORTH = 8;

/** How far the drawing steps back behind whatever else is done: 0 to 19. */
const PATIENCE = 5;

const DRAWER = "tools/cards/drawer.ts";

/** Draws cards in several processes, which stay until they are sent home. */
export class Drawers {
	/** What a process runs. */
	private script = ["tools/run.mjs", DRAWER];
	private readonly waiting: Order[] = [];
	/** All processes, each with what it draws now. */
	private readonly staff = new Map<ChildProcess, Order | null>();

	constructor(
		private readonly root: string,
		private readonly folder: string,
	) {}

	/** Makes those who come from now on quicker: it takes seconds, and is worth it for hundreds of cards. */
	async prepare(): Promise<void> {
		this.script = [await inOnePiece(DRAWER, "development")];
	}

	/** Draws a level's card; answers with the name of its file. */
	draw(id: number): Promise<string> {
		return new Promise((done, fail) => {
			this.waiting.push({ id, done, fail });
			this.handOut();
		});
	}

	/** Sends all processes home, the busy ones when they are ready. */
	dismiss(): void {
		for (const [child, order] of this.staff) {
			this.staff.delete(child);
			if (!order) child.disconnect();
		}
	}

	private handOut(): void {
		const wanted = Math.min(availableParallelism(), Math.ceil(this.waiting.length / WORTH));
		while (this.staff.size < wanted) this.hire();
		for (const [child, order] of this.staff) {
			const next = order ? undefined : this.waiting.shift();
			if (!next) continue;
			this.staff.set(child, next);
			this.give(child, next);
		}
	}

	private hire(): void {
		const [file, ...words] = this.script;
		const child = fork(file, [...words, this.folder], {
			cwd: this.root,
			env: { ...process.env, NODE_ENV: "development", VITEST: "" },
			stdio: ["ignore", "ignore", "inherit", "ipc"],
		});
		if (child.pid) setPriority(child.pid, Math.min(19, getPriority() + PATIENCE));
		this.staff.set(child, null);
	}

	private give(child: ChildProcess, { id, done, fail }: Order): void {
		const end = ({ file, error }: Partial<Answer>) => {
			child.off("message", end).off("exit", breakDown);
			hold(child, false);
			if (file) done(file);
			else fail(new Error(`the card of level ${id} can't be drawn: ${error}`));
			if (this.staff.has(child)) this.staff.set(child, null);
			else if (child.connected) child.disconnect();
			this.handOut();
		};
		const breakDown = () => {
			this.staff.delete(child);
			end({ error: "the drawing has broken down" });
		};
		hold(child, true);
		child.on("message", end).on("exit", breakDown).send(id);
	}
}

/** Whether this process must stay for another one: only as long as that draws. */
function hold(child: ChildProcess, stays: boolean): void {
	for (const one of [child, child.channel]) one?.[stays ? "ref" : "unref"]();
}
