import type { Picture } from "../../engine/assets/picture";
import * as places from "./places";
import {
	beach,
	forest,
	kitchen,
	livingRoom,
	oldStreet,
	type PlaceOptions,
	palace,
	park,
	street,
} from "./places";
import * as things from "./things";
import * as ui from "./ui";

type Sample = readonly [title: string, picture: Picture];

/** Every picture of a family as it comes, and the looks that its options give. */
export const sheets: Readonly<Record<"things" | "places" | "ui", () => Sample[]>> = {
	things: () => {
		const plain = Object.entries(things).map(([name, make]): Sample => [name, make()]);
		return [
			...plain,
			...(["plain", "glass", "palace", "lift", "cell"] as const).map(
				(style): Sample => [`door ${style}`, things.door({ style })],
			),
			["door open", things.door({ open: true })],
			["door palace open", things.door({ style: "palace", open: true })],
			["curtain open", things.curtain({ open: true })],
			...(["round", "lattice", "barred"] as const).map(
				(style): Sample => [`windowFrame ${style}`, things.windowFrame({ style })],
			),
			["windowFrame night", things.windowFrame({ time: "night" })],
			...(["sickbed", "old"] as const).map((style): Sample => [`bed ${style}`, things.bed({ style })]),
			["armchair", things.sofa({ width: 230, color: "#ff9e7a" })],
			["table round", things.table({ round: true })],
			["table cloth", things.table({ cloth: "#ff8f7a" })],
			["chair side", things.chair({ side: "right" })],
			["wardrobe open", things.wardrobe({ open: true })],
			["cupboard drawers", things.cupboard({ drawers: true })],
			...(["food", "binders", "jars"] as const).map(
				(goods): Sample => [`shelf ${goods}`, things.shelf({ goods })],
			),
			["fridge open", things.fridge({ open: true })],
			["stove lit", things.stove({ lit: true })],
			["toilet open", things.toilet({ open: true })],
			...(["table", "hanging"] as const).map((style): Sample => [`lamp ${style}`, things.lamp({ style })]),
			...(["hills", "heart"] as const).map(
				(motif): Sample => [`painting ${motif}`, things.painting({ motif })],
			),
			["cover blanket", things.cover({ kind: "blanket", color: "#8fb8f0" })],
			["crate wood", things.crate({ style: "wood" })],
			["crate open", things.crate({ open: true })],
			["giftBox open", things.giftBox({ open: true })],
			["pot lid", things.pot({ lid: true })],
			["cage open", things.cage({ open: true })],
			...(["pine", "palm", "bare", "blossom", "bamboo", "fruit"] as const).map(
				(style): Sample => [`tree ${style}`, things.tree({ style })],
			),
			...(["rail", "stone", "wire"] as const).map(
				(style): Sample => [`fence ${style}`, things.fence({ style })],
			),
			...(["wall", "arrow", "plaque"] as const).map(
				(style): Sample => [`signboard ${style}`, things.signboard({ style })],
			),
			...(["stone", "rope"] as const).map(
				(style): Sample => [`bridgePiece ${style}`, things.bridgePiece({ style })],
			),
			["gravestone cross", things.gravestone({ style: "cross" })],
			...(["block", "farm", "chinese"] as const).map(
				(style): Sample => [`house ${style}`, things.house({ style })],
			),
			...(["taxi", "police", "van", "ambulance"] as const).map(
				(style): Sample => [`car ${style}`, things.car({ style })],
			),
			...(["swing", "seesaw"] as const).map(
				(style): Sample => [`playTool ${style}`, things.playTool({ style })],
			),
		];
	},
	places: () => [
		...Object.entries(places).flatMap(([name, make]): Sample[] =>
			// Those that need something are parts of places.
			typeof make === "function" && !make.length
				? [[name, (make as (options?: PlaceOptions) => Picture)()]]
				: [],
		),
		...Object.entries({ kitchen, livingRoom, street, oldStreet, palace, beach, park }).flatMap(
			([name, make]) =>
				(["dusk", "night"] as const).map((time): Sample => [`${name} ${time}`, make({ time })]),
		),
		["street wide", street({ width: 2400 })],
		["livingRoom wide", livingRoom({ width: 1700 })],
		["forest wide", forest({ width: 2400 })],
	],
	ui: () => [
		...(["primary", "secondary", "disabled", "green", "amber"] as const).map(
			(look): Sample => [`pill ${look}`, ui.pill(300, 90, look)],
		),
		...(
			[
				"pause",
				"left",
				"right",
				"back",
				"close",
				"home",
				"again",
				"sound",
				"silent",
				"gear",
				"play",
				"plus",
				"hint",
				"share",
				"none",
			] as const
		).map((sign): Sample => [`roundButton ${sign}`, ui.roundButton(78, sign)]),
		["closeButton", ui.closeButton()],
		["pageArrow", ui.pageArrow("left")],
		["hintButton", ui.hintButton()],
		["toggle on", ui.toggle(true)],
		["toggle off", ui.toggle(false)],
		["tab", ui.tab(304, 90, true)],
		...ui.ui.cards.map((ground, i): Sample => [`card ${i}`, ui.card(328, 272, { ground })]),
		["panel", ui.panel(600, 500)],
		["panel ribbon", ui.panel(600, 500, { ribbon: true })],
		["ribbon", ui.ribbon(420)],
		["titleBar", ui.titleBar()],
		["countPill", ui.countPill()],
		["progressTrack", ui.progressTrack()],
		["progressFill", ui.progressFill()],
		["sliderKnob", ui.sliderKnob()],
		...(["left", "middle", "right", "none"] as const).map(
			(tail): Sample => [`bubble ${tail}`, ui.bubble(384, 122, tail)],
		),
		["bubble small", ui.bubble(120, 90)],
		["subtitleStrip", ui.subtitleStrip()],
		["toast", ui.toast()],
		["rays", ui.rays()],
		["tray", ui.tray()],
		["drawer", ui.drawer(170)],
		["slot", ui.slot()],
		["slot chosen", ui.slot(130, 130, true)],
		["doneBadge", ui.doneBadge()],
		["lockBadge", ui.lockBadge()],
		["newRibbon", ui.newRibbon()],
		["tick", ui.tick()],
		["cross", ui.cross()],
		["ring red", ui.ring()],
		["ring green", ui.ring(120, "green")],
		["finger", ui.finger()],
		["tapRings", ui.tapRings()],
		["star", ui.star()],
		["star empty", ui.star(120, false)],
		["heart", ui.heart()],
		["heart lost", ui.heart(56, false)],
		["ticket", ui.ticket()],
		["clock", ui.clock()],
		["burst", ui.burst()],
	],
};
