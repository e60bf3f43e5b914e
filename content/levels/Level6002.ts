import { Level6002 } from "../../game/subLevelCode6/galleryLevels";
import { boatOnly } from "../kit/boats";
import { doll, type HeadName, type Look, pictureOf, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import {
	bareWall,
	carRoad,
	dressingRoom,
	livingRoom,
	office,
	restaurant,
	river,
	stadium,
	studio,
	waitingHall,
	weddingHall,
} from "../kit/places";
import { swaddled } from "../kit/swaddled";
import { level } from "../level";
import { put } from "../scene/findScene";
import { gallery, mistaken, tableInFront } from "../scene/gallery";
import type { Afterwards } from "../scene/lastWord";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const granny = pictureOf("granny", doll("old-woman", { clothes: "tunic", top: "purple" }));
const wide = { width: 1200 };
const posing = (head: HeadName, x: number, look: Look) => person("", head, look).at(x, -148).scaled(0.56);

/** Who stood in for somebody has lost his part. */
const afterwards: Afterwards = {
	place: studio({ only: ["screen"] }),
	who: [
		person("", "old-woman", { clothes: "tunic", top: "purple" }, { idle: shock }).at(-215, -240).scaled(1.1),
		animal("gorilla", "gorilla", { size: 400 }, { idle: talk }).at(130, -300),
		thing("", icon("pineapple", 150)).at(270, -400),
		thing("", icon("camera-with-flash", 170)).at(-60, -440),
	],
	lastWord: ["gorilla", "奶奶回来了，那我演谁？", "monster"],
};

export default level(Level6002, () => ({
	row: {
		configId: 6002,
		levelName: "照相馆发错了道具",
		title: "照相馆发错了道具！\n上下翻翻，找出18处",
		time: 120,
		tipType: "D",
	},
	card: { at: [-20, 375], width: 540 },
	...gallery(bareWall({ wall: "#e8d3c0" }), afterwards, [
		{
			title: "大厨",
			place: restaurant(wide),
			things: [
				posing("man-cook", -40, { clothes: "apron", top: "white", build: "fat" }),
				tableInFront(690, 0, "#f6ead2"),
				mistaken("ping-pong", "cooking", 70, -36, 104),
				put("tomato", -290, -50, 70),
				put("egg", -200, -58, 54),
				mistaken("soccer-ball", "dumpling", 190, -42, 88),
				put("hot-pepper", 290, -54, 62),
			],
		},
		{
			title: "新娘",
			place: weddingHall(wide),
			things: [
				posing("woman-with-veil", 0, { clothes: "gown", top: "white" }),
				mistaken("broccoli", "bouquet", 62, -50, 100),
				mistaken("doughnut", "ring", -200, -100, 90),
				put("birthday-cake", 250, -90, 110),
				put("bell", -310, -110, 64),
			],
		},
		{
			title: "交警",
			place: carRoad(wide),
			things: [
				mistaken("turtle", "police-car", 210, -80, 150),
				posing("man-police-officer", -90, { clothes: "uniform", top: "blue" }),
				mistaken("lollipop", "stop-sign", -14, -46, 100),
				put("construction", -290, -100, 90),
			],
		},
		{
			title: "程序员",
			place: office(wide),
			things: [
				posing("man-beard", -150, { clothes: "shirt", top: "teal" }),
				tableInFront(480, 100),
				mistaken("waffle", "laptop", -40, -32, 112),
				mistaken("mouse", "computer-mouse", 80, -46, 80),
				put("hot-beverage", 180, -46, 80),
				put("headphone", 276, -50, 70),
			],
		},
		{
			title: "渔夫",
			place: river(wide),
			things: [
				posing("man-farmer", -60, { clothes: "overalls", top: "orange" }),
				put(boatOnly("canoe"), -60, -76, 220),
				mistaken("violin", "fishing-pole", 40, -40, 120),
				put("bucket", 170, -100, 90),
				mistaken("banana", "fish", 270, -106, 96),
				put("duck", -260, -40, 70),
			],
		},
		{
			title: "球星",
			place: stadium(wide),
			things: [
				posing("man-curly-hair", 0, { clothes: "sporty", top: "red" }),
				mistaken("watermelon", "soccer-ball", 100, -106, 90),
				mistaken("thong-sandal", "running-shoe", -110, -110, 90),
				put("trophy", 270, -80, 110),
				put("megaphone", -280, -110, 80),
			],
		},
		{
			title: "机长",
			place: waitingHall(wide),
			things: [
				mistaken("rooster", "airplane", 190, -20, 150),
				posing("woman-pilot", -60, { clothes: "uniform", top: "navy" }),
				mistaken("shopping-cart", "luggage", 40, -94, 100),
				put("ticket", -250, -100, 80),
			],
		},
		{
			title: "理发师",
			place: dressingRoom(wide),
			things: [
				posing("woman-curly-hair", -60, { clothes: "apron", top: "pink" }),
				mistaken("axe", "scissors", 24, -56, 96),
				tableInFront(290, 200),
				mistaken("fish", "hair-pick", 140, -42, 88),
				put("lotion-bottle", 260, -44, 84),
				put("ribbon", -260, -110, 74),
			],
		},
		{
			title: "全家福",
			place: livingRoom({ ...wide, only: ["sofa"] }),
			things: [
				posing("old-man", -210, { clothes: "shirt", top: "brown" }),
				mistaken("gorilla", granny, -92, -40, 150),
				posing("man-beard", 20, { clothes: "suit" }),
				posing("woman-red-hair", 140, { clothes: "frock", top: "green" }),
				mistaken("pineapple", swaddled(), 226, -98, 88),
				put("dog", 318, -110, 80),
			],
		},
	]),
}));
