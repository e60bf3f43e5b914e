import { clock } from "../../../../engine";
import { PlatformNotify } from "../PlatformNotify";

/** Seconds that a recording lasts at most. */
export const LONGEST_RECORDING = 300;

/** What has become of the recordings of the screen, as the host tells it. */
export class Recording {
	/** The last finished one, until it has been shared or another has begun. */
	last = "";
	private isOpen = false;
	private startedAt = Number.NEGATIVE_INFINITY;

	/** Seconds since the last one began. */
	get age(): number {
		return (clock.date() - this.startedAt) / 1000;
	}

	/** One that has reached its limit has ended, though the host may keep silent about it. */
	get isRunning(): boolean {
		return this.isOpen && this.age < LONGEST_RECORDING;
	}

	readonly begun = (): void => {
		this.isOpen = true;
		this.startedAt = clock.date();
		this.last = "";
		PlatformNotify.postNotice("RECORDING_STATE", false);
	};

	ended(video = ""): void {
		this.isOpen = false;
		this.last = video;
		PlatformNotify.postNotice("RECORDING_STATE", true);
	}

	readonly failed = (): void => {
		this.isOpen = false;
	};
}
