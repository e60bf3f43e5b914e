import { Component, type Label, type Node } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";

/** Says on a button what it costs: a ticket while the player has some, otherwise a video. */
export class PriceTag extends Component {
	film!: Node;
	ticket!: Node;
	/** The number of tickets. */
	count!: Label;

	override onEnable(): void {
		this.update();
	}

	override update(): void {
		const tickets = GameApp.dataManager.configVo.lockCount;
		this.film.active = tickets <= 0;
		this.ticket.active = tickets > 0;
		this.count.text = tickets;
	}
}
