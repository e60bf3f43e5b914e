import { iconBody } from "../icons";

/**
 * How the heads of the icon set are taken apart, one a line:
 * name, the part of the icon that holds the head (x,y,width,height), size of the face against the plain heads,
 * middle of the eyes' lower edge, middle of the mouth, chin; then the numbers of the icon's shapes that make the bare
 * head, the eyes and the mouth ("-": it has none); 1 when the brows belong to the eyes, 0 when they stay on the head.
 *
 * One text and not an object: a name that stands alone in quotes would ship its icon to every page.
 */
const TABLE = `
baby 0,0,32,32 1.18 15.7,20.5 16,24.4 30 0,1,3,9 4,5,6,7,8 2 1
baby-angel 0,0,32,32 1.09 15.9,21.2 15.9,24.8 30 0,1,2,3,4,5,8,13 6,9,10,11,12 7 1
boy 0,0,32,32 1.11 16,18.6 16,23.6 30 0,1,2,4 5,6,7,8,9 3 1
girl 0,0,32,32 1.11 16,19.2 16,23.8 30 0,1,2,4 5,6,7,8,9 3 1
child 0,0,32,32 1.11 16,18.6 16,23.6 30 0,1,2,4 5,6,7,8,9 3 1
man 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3 5,6,7,8,9 4 1
man-bald 0,0,32,32 1 16,18 16,24.3 30 0,1,2 4,5,6,7,8 3 1
man-beard 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3,9 5,6,7,8,10 4 1
man-blonde-hair 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3 5,6,7,8,9 4 1
man-curly-hair 0,0,32,32 1.02 16,18 16,23.9 30 0,1,2,3,4 6,7,8,9,10,11,12 5 1
man-red-hair 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3 5,6,7,8,9 4 1
man-white-hair 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3,4,10 6,7,8,9 5 0
man-wearing-turban 0,0,32,32 1.02 16.1,18.1 16,24.3 30 0,1,8,9,10,11 2,3,4,5,6 7 1
woman 0,0,32,32 1 16,18 16,23.8 28.8 0,1,2,3 5,6,7,8,9,10 4 1
woman-blonde-hair 0,0,32,32 1 16,18 16,23.8 28.8 0,1,2,3 5,6,7,8,9,10 4 1
woman-curly-hair 0,0,32,32 1 16,18 16,23.8 29 0,1,2,3,4,5 7,8,9,10,11,12 6 1
woman-red-hair 0,0,32,32 1 16,18 16,23.8 28.8 0,1,2,3 5,6,7,8,9,10 4 1
woman-white-hair 0,0,32,32 1 16,18 16,23.8 28.8 0,1,2,3,4,11 6,7,8,9,10 5 0
woman-wearing-turban 0,0,32,32 1.04 16.1,18.7 16,24.3 30 0,1,9,10,11,12 2,3,4,5,6,7 8 1
person 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3 5,6,7,8,9 4 1
person-beard 0,0,32,32 1 16,18 16,24.3 29 0,1,2,3,4 6,7,8,9,10 5 1
person-blonde-hair 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3 5,6,7,8,9 4 1
person-curly-hair 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3,4,5 7,8,9,10,11 6 1
old-man 0,0,32,32 1 16,18 16,24.3 30 0,1,2,8,9 4,5,6,7 3 0
old-woman 0,0,32,32 1 16,18 16,23.8 28.8 0,1,2,3,4,12 6,7,8,9,10,11 5 1
older-person 0,0,32,32 1 16,18 16,24.3 30 0,1,2,3,9 5,6,7,8,10 4 1
santa-claus 0,0,32,32 0.98 14.8,16 15.1,21.6 28 0,1,2,3,8,10,11,12,13 4,5,6,7 9 0
mrs-claus 0,0,32,32 1.02 16.4,19.3 16,24.7 30 0,1,2,4,5,6,12,13 7,8,9,10,11,14 3 1
mx-claus 0,0,32,32 1.04 14.3,17.6 14.6,24 29.6 0,1,2,3,9,10,11,12 5,6,7,8,13 4 1
man-construction-worker 8.5,2,15,18.8 0.58 16,14.1 16,17.5 20.6 0,4,5,10,12,13 6,7,8,9 11 0
woman-construction-worker 7.7,2,16.6,19 0.58 16,14.1 16,17.5 20.8 0,1,6,12,14,15 7,8,9,10,11 13 0
man-cook 8.4,2,14.9,14.9 0.52 15.8,10.7 16,13.9 16.7 3,4,9,11,13,14 5,6,7,8,10 12 1
woman-cook 8.2,2,15.6,15.2 0.56 16,10.9 15.9,14.2 17 0,1,5,12,14,15 6,7,8,9,10,13 11 1
man-detective 3.8,2,22.7,18.3 0.6 15.1,12.9 15,16.6 20.1 0,12,13,18,20,21 14,15,16,17 19 0
woman-detective 5,2,20.2,17.8 0.65 15.1,13 15,16.6 19.5 0,13,14,20,22,23 15,16,17,18,19 21 0
man-factory-worker 6.4,2,17.3,15.2 0.54 15.1,10.7 15,13.9 17 10,11,12,18,19,21,22,23,24,25 13,14,15,16,17 20 1
woman-factory-worker 6.4,2,17.4,14.7 0.56 15.1,10.7 15.1,13.8 16.5 0,1,12,13,20,22,23,24,25,26 14,15,16,17,18,21 19 1
man-farmer 5,2,20,15.2 0.54 15,10.6 15,13.9 17 0,1,8,13,14,19 16,17,18,20,21 15 1
woman-farmer 5,2,20.1,15.2 0.57 15.1,11 15,14.1 17 0,1,2,13,14,21 15,16,17,18,19,22 20 1
man-firefighter 7.5,2,17.2,15.2 0.54 16.1,10.9 16,13.9 17 0,5,6,11,13,15,16,17 7,8,9,10,12 14 1
woman-firefighter 7.5,2,17,14.7 0.54 16,10.7 16,13.9 16.5 0,1,6,11,14,15,16 7,8,9,10,13 12 1
man-guard 9.2,2,13.6,19.8 0.54 16,15.1 16,18.4 21.6 0,6,11,12,13 7,8,9,10 14 0
woman-guard 8.5,2,15,20.2 0.56 16,15.5 16,18.4 22 0,2,6,12,14,15 7,8,9,10,11 13 0
man-mage 3.8,2,24.4,26.4 0.54 16,15.1 16,18.3 21.5 0,1,2,3,4,5,6,8,14,20 9,10,11,12,13 7 1
woman-mage 3.8,2,24.4,20.2 0.57 15.9,16.1 16.1,19.4 22 0,1,2,3,5,6,7,14,16 8,9,10,11,12,15 13 1
man-pilot 8.5,2,15.1,15.2 0.55 16.1,10.6 16,13.9 17 6,7,8,13,15,16,17,18,19,20 9,10,11,12 14 0
woman-pilot 8.2,2,15.4,14.7 0.54 15.9,10.7 15.9,14.2 16.5 0,7,8,14,16,17,18,19,20,21 9,10,11,12,13 15 0
man-police-officer 7.7,2,16.6,18.3 0.63 16,12.8 16,16.5 20 0,6,7,8,9,10,11,13,18 14,15,16,17 12 0
woman-police-officer 7.5,2,17,17.6 0.61 16,12.7 16,16.5 19.3 0,6,7,13,14,15,17,18 8,9,10,11,12 16 0
prince 8.5,2,15,19.2 0.58 16,14.8 16,18.1 21 0,6,11,13,14,15,16,17,18 7,8,9,10 12 0
princess 8.5,2,15.1,18.7 0.55 16.1,14.6 16,17.9 20.5 0,6,8,15,16,17,18,19,20 9,10,11,12,13,21 14 1
person-with-crown 8.5,2,15,19.2 0.58 16,14.8 16,18.1 21 5,6,7,12,14,15,16,17,18 8,9,10,11 13 0
person-with-skullcap 8.8,2,14.9,17.2 0.61 16.3,11.8 16,15.7 19 4,5,11,13,14,15,16,17 6,7,8,9,10 12 1
man-student 6.9,2,18.5,15.2 0.54 16.1,10.7 16.1,13.9 17 4,5,6,8,15 9,10,11,12,13 7 1
woman-student 6.9,2,18.5,15.3 0.57 16.1,11.1 16.1,14.2 17.1 0,5,6,8,16 9,10,11,12,13,14 7 1
man-superhero 9.4,2,13.3,15.2 0.55 16.1,10.6 16,13.9 17 5,6,8,10,11 12,13,14,15 7 0
woman-superhero 8.5,2,15,14.7 0.54 16,10.7 16,13.9 16.5 0,1,8,10,11 12,13,14,15,16 9 0
man-elf 8.3,2,16.3,15.5 0.55 16.4,10.9 16.4,14.2 17.3 1,7,13,15,16,17 8,9,10,11,12 14 1
woman-elf 8.2,2,16.4,15 0.56 16.4,10.9 16.4,13.9 16.8 0,1,7,14,16,17 8,9,10,11,12,15 13 1
woman-with-headscarf 8.5,2,15,16.1 0.58 16,11.4 15.9,14.5 17.9 1,8,10 2,3,4,5,6,9 7 1
woman-with-veil 5,2,22,21 0.54 16,10.7 16,13.9 16.5 0,2,11,16,19 12,13,14,15,18 17 1
man-with-veil 5,2,22,21 0.54 16.1,10.9 16,13.9 17 0,10,11,16,18,20 12,13,14,15,17 19 1
man-genie 9.5,3.5,13,15.5 0.54 16,12.3 16.1,15.6 18.8 2,4,10,11,12,13,14,15,16,17 5,6,7,8 9 0
woman-genie 9.5,2,13,16.7 0.53 16,12.2 16,15.7 18.5 3,4,5,12,13,17 6,7,8,9,10 11 0
ninja 8.8,2,14.6,16 0.55 16.1,10.6 16.1,13.9 17 0,3 4,5,6,7,8 - 1
man-artist 8.7,2,14.3,15.2 0.55 15.8,10.6 16,13.9 17 15,16,22,24,25 17,18,19,20,21 23 1
woman-artist 8.3,2,15.2,14.7 0.54 15.9,10.7 15.9,14.2 16.5 0,16,17,24,26 18,19,20,21,22,25 23 1
man-mechanic 8.6,2,12.8,15.2 0.54 15,10.6 15,13.9 17 9,10,16,18,19,20 11,12,13,14,15 17 1
woman-mechanic 7.5,2,15,14.6 0.54 15,10.6 15,13.7 16.4 0,7,8,15,17,18 9,10,11,12,13,16 14 1
man-scientist 9.4,2,13.4,15.2 0.54 16.1,10.9 16,13.9 17 9,10,11,12,13,20 14,15,16,17,18 19 1
woman-scientist 8.5,2,15,14.7 0.54 16,10.7 16,13.9 16.5 0,10,11,12,20 13,14,15,16,17,19 18 1
man-astronaut 6,2,20.2,18 0.54 16.1,10.9 16,13.9 17 5,6,7,12,14,16,18 8,9,10,11,13 15 1
woman-astronaut 6,2,20.2,18 0.54 16,10.7 16,13.9 16.5 5,6,7,8,13,16,18 9,10,11,12,15 14 1
man-juggling 8.3,3,15.5,18.2 0.55 16.1,14.4 15.9,17.9 21 13,14,15,17,24,25 18,19,20,21,22 16 1
woman-juggling 8,3,16.1,17.7 0.55 16.1,14.4 15.9,17.9 20.5 10,12,13,15,25,26 16,17,18,19,20,21 14 1
` as const;

type Names<Text, Found = never> = Text extends `${infer Line}\n${infer Rest}`
	? Names<Rest, Found | (Line extends `${infer Name} ${string}` ? Name : never)>
	: Found;

/** The icons that can be a doll's head. */
export type HeadName = Names<typeof TABLE>;

/** Places count in the icon's own 32 × 32 units. */
export interface HeadCut {
	readonly box: readonly number[];
	readonly face: number;
	readonly eyes: readonly number[];
	readonly mouth: readonly number[];
	readonly chin: number;
	readonly bareShapes: readonly number[];
	readonly eyeShapes: readonly number[];
	readonly mouthShapes: readonly number[];
	readonly ownBrows: boolean;
}

const numbers = (text: string) => (text === "-" ? [] : text.split(",").map(Number));

const cuts = new Map(
	TABLE.trim()
		.split("\n")
		.map((line): [string, HeadCut] => {
			const [name, box, face, eyes, mouth, chin, bare, eyeShapes, mouthShapes, brows] = line.split(" ");
			return [
				name,
				{
					box: numbers(box),
					face: Number(face),
					eyes: numbers(eyes),
					mouth: numbers(mouth),
					chin: Number(chin),
					bareShapes: numbers(bare),
					eyeShapes: numbers(eyeShapes),
					mouthShapes: numbers(mouthShapes),
					ownBrows: brows === "1",
				},
			];
		}),
);

export const headNames = [...cuts.keys()] as HeadName[];

/** What heads of the icon set wear in our own colours: clear goggles, which show the eyes, and veils that one sees through. */
export function headBody(name: HeadName): string {
	const body = iconBody(name);
	if (name.endsWith("scientist")) return body.replaceAll("#f59f00", "#d6eef8");
	// The stripes of his vest, which are one shape with his helmet.
	if (name.endsWith("construction-worker")) return body.replace(/M10 21\.188[^"]*/, "");
	if (!name.endsWith("veil")) return body;
	return body.replace('fill="#e6e6e6"', 'fill="#fffafd" fill-opacity=".66"').replaceAll("#d3d3d3", "#ffe3ec");
}

export function headCut(name: HeadName): HeadCut {
	return cuts.get(name)!;
}
