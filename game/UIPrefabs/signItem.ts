/*
 * Fills one row of the week from its entry: the day's number, the icon and text of its reward, and
 * the marks for its state. A claimed day gets the check and the dark cover; the light needs a day
 * whose condition is met and whose reward is still there.
 */
import { Component, type Label, type Node } from "../../engine";
import { type SignInEntry, SignInType } from "../scripts/screens/signDays";

/** A day of the sign-in week. */
export class signItem extends Component {
	dayLabel!: Label;
	awardLabel!: Label;
	/** Marks the current day. */
	light!: Node;
	TIP!: Node;
	UNLOCKLEVEITES!: Node;
	EXPREIENCECARD!: Node;
	check!: Node;
	/** Darkens a day whose reward is taken. */
	f_bd1_dark!: Node;

	initItem(entry: SignInEntry): void {
		this.updateIcon(entry);
		this.light.active = entry.conditionMet && !entry.claimed;
		this.check.active = entry.claimed;
		this.f_bd1_dark.active = entry.claimed;
	}

	updateIcon({ day, itemType, itemCount }: SignInEntry): void {
		this.dayLabel.text = `第${day}天`;
		const [icon, award] = {
			[SignInType.TIP]: [this.TIP, `免费提示*${itemCount}`] as const,
			[SignInType.UNLOCKLEVEITES]: [this.UNLOCKLEVEITES, `解锁道具*${itemCount}`] as const,
			[SignInType.EXPREIENCECARD]: [this.EXPREIENCECARD, `全部解锁${itemCount}小时`] as const,
		}[itemType];
		// Only switches on: icons of the other kinds stay as they are, so a row should keep its
		// kind when it is filled again.
		icon.active = true;
		this.awardLabel.text = award;
	}
}
