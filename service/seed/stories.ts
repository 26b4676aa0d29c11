/** Each category has a drawing as its icon. In some only volunteers post, and the others comment. */
interface Category {
  id: number
  name: string
  icon: string
  isForVolunteers?: boolean
}

export const categories: Category[] = [
  {id: 1, name: 'Good news', icon: 'sunflower'},
  {id: 2, name: 'Questions', icon: 'light-bulb'},
  {id: 3, name: 'Tips', icon: 'herb'},
  {id: 4, name: 'Recipes', icon: 'cooking'},
  {id: 5, name: 'Events', icon: 'balloon'},
  {id: 6, name: 'Lost and found', icon: 'umbrella'},
  {id: 7, name: 'Pets', icon: 'paw-prints'},
  {id: 8, name: 'Notices', icon: 'pushpin', isForVolunteers: true},
  {id: 9, name: 'Pantry Keepers', icon: 'canned-food', isForVolunteers: true},
]
